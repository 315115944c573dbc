/// <summary>Rain with wind, which splashes on the ground.</summary>
public class WeatherRain(WeatherRainCA ca) : WeatherParticle(ca)
{
    public new WeatherRainCA ca = ca;
}
