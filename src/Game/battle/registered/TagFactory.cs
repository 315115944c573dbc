/// <summary>The records of tags.</summary>
public class TagFactory : FactoryBase;
