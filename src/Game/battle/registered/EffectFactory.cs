/// <summary>The records of effects.</summary>
public class EffectFactory : FactoryBase;
