/// <summary>Makes its holder resistant to one kind of weather.</summary>
public class BuffSpecialWeatherResistance(BuffSpecialWeatherResistanceCA ca) : BuffSustain(ca, "WeatherResistance")
{
    public new BuffSpecialWeatherResistanceCA ca => (BuffSpecialWeatherResistanceCA)base.ca;
}

/// <summary>The record of a resistance to weather.</summary>
public class BuffSpecialWeatherResistanceCA : BuffSustainCA
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weatherId = new();
}
