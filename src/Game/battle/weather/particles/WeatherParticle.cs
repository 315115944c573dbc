/// <summary>A weather made of particles.</summary>
public class WeatherParticle : WeatherBase
{
    public WeatherParticle(WeatherBaseCA ca) : base(ca) { }
}
