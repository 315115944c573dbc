/// <summary>The records of: exp item.</summary>
public class ExpItemFactory : FactoryBase;
