/// <summary>The records of: item.</summary>
public class ItemFactory : FactoryBase;
