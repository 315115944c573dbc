/// <summary>The records of: bullet.</summary>
public class BulletFactory : FactoryBase;
