/// <summary>The records of: map needle.</summary>
public class MapNeedleFactory : FactoryBase;
