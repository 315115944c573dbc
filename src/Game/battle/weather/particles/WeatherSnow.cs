/// <summary>Snow in layers, with drifting fog.</summary>
public sealed class WeatherSnow(WeatherSnowCA ca) : WeatherParticle(ca)
{
    public new WeatherSnowCA ca = ca;
}
