/// <summary>Marks its holder as used to one kind of weather.</summary>
public class BuffSpecialWeatherResistance(BuffSpecialWeatherResistanceCA ca) : BuffSustain(ca, "WeatherResistance")
{
    public new BuffSpecialWeatherResistanceCA ca = ca;
}
