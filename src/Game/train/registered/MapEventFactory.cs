/// <summary>The records of events on the map.</summary>
public class MapEventFactory : FactoryBase;
