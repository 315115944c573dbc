/// <summary>The records of: unit action.</summary>
public class UnitActionFactory : FactoryBase;
