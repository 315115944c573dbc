/// <summary>The records of units of the arena.</summary>
public class AdvUnitFactory : FactoryBase;
