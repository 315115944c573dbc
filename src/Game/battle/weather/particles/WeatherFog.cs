/// <summary>Fog.</summary>
public class WeatherFog(WeatherFogCA ca) : WeatherParticle(ca)
{
    public new WeatherFogCA ca = ca;
}
