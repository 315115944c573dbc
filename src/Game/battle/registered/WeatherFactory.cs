/// <summary>The records of: weather.</summary>
public class WeatherFactory : FactoryBase;
