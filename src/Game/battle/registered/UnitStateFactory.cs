/// <summary>The records of: unit state.</summary>
public class UnitStateFactory : FactoryBase;
