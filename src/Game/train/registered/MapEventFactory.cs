/// <summary>The records of: map event.</summary>
public class MapEventFactory : FactoryBase;
