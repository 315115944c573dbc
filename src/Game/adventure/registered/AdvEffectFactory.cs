/// <summary>The records of: adv effect.</summary>
public class AdvEffectFactory : FactoryBase;
