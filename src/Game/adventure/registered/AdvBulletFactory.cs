/// <summary>The records of bullets of the arena.</summary>
public class AdvBulletFactory : FactoryBase;
