/// <summary>The records of: effect.</summary>
public class EffectFactory : FactoryBase;
