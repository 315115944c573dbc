/// <summary>The records of what units do.</summary>
public class UnitActionFactory : FactoryBase;
