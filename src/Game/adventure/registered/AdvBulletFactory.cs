/// <summary>The records of: adv bullet.</summary>
public class AdvBulletFactory : FactoryBase;
