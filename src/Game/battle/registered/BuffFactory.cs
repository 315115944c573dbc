/// <summary>The records of buffs.</summary>
public class BuffFactory : FactoryBase;
