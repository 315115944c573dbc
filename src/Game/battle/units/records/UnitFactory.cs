/// <summary>The records of units: the crew, foes and summoned helpers.</summary>
public class UnitFactory : FactoryBase;
