/// <summary>The records of: adv unit.</summary>
public class AdvUnitFactory : FactoryBase;
