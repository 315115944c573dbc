/// <summary>Dust in front of everything and behind it.</summary>
public class WeatherDustStorm(WeatherDustStormCA ca) : WeatherParticle(ca)
{
    public new WeatherDustStormCA ca = ca;
}
