/// <summary>The records of how bullets look.</summary>
public class BulletViewFactory : FactoryBase;
