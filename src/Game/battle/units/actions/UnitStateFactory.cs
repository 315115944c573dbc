/// <summary>The records of the parts of an action.</summary>
public class UnitStateFactory : FactoryBase;
