/// <summary>The records of: map session.</summary>
public class MapSessionFactory : FactoryBase;
