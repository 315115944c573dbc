/// <summary>The records of things that can be carried.</summary>
public class ItemFactory : FactoryBase;
