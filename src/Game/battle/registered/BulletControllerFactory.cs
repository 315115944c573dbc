/// <summary>The records of what hovering bullets do.</summary>
public class BulletControllerFactory : FactoryBase;
