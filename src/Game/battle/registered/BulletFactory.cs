/// <summary>The records of bullets.</summary>
public class BulletFactory : FactoryBase;
