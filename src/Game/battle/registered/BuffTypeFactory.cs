/// <summary>The records of how buffs stack.</summary>
public class BuffTypeFactory : FactoryBase;
