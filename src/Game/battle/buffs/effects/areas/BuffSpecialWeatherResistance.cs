/// <summary>Marks its holder as used to one kind of weather.</summary>
public class BuffSpecialWeatherResistance(BuffSpecialWeatherResistanceCA ca) : BuffSustain(ca, "WeatherResistance")
{
    public new BuffSpecialWeatherResistanceCA ca => (BuffSpecialWeatherResistanceCA)base.ca;
}

/// <summary>The record of weather that doesn't matter.</summary>
public class BuffSpecialWeatherResistanceCA : BuffSustainCA
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weatherId = new();
}
