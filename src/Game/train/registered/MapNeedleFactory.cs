/// <summary>The records of pins on the map.</summary>
public class MapNeedleFactory : FactoryBase;
