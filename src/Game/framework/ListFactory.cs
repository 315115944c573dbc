/// <summary>The records of: list.</summary>
public class ListFactory : FactoryBase;
