/// <summary>The records of: bullet controller.</summary>
public class BulletControllerFactory : FactoryBase;
