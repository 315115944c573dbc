/// <summary>The records of effects of the arena.</summary>
public class AdvEffectFactory : FactoryBase;
