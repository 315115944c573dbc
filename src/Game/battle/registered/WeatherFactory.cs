/// <summary>The records of weathers.</summary>
public class WeatherFactory : FactoryBase;
