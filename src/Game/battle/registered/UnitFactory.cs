/// <summary>The records of: unit.</summary>
public class UnitFactory : FactoryBase;
