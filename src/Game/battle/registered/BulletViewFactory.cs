/// <summary>The records of: bullet view.</summary>
public class BulletViewFactory : FactoryBase;
