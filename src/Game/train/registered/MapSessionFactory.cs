/// <summary>The records of what can be done at places on the map.</summary>
public class MapSessionFactory : FactoryBase;
