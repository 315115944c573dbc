/// <summary>The records of buffs of the arena.</summary>
public class AdvBuffFactory : FactoryBase;
