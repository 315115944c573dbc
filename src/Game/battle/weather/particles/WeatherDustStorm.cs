/// <summary>Dust in front of everything and behind it.</summary>
public class WeatherDustStorm(WeatherDustStormCA ca) : WeatherParticle(ca)
{
    public new WeatherDustStormCA ca = ca;

    protected override int LevelCount => ca.dustStormLevel.Count;

    protected override void FindLayers(SceneObject weather)
    {
        AddLayer(weather.Find("Storms/ParticleFront"));
        AddLayer(weather.Find("Storms/ParticleBack"));
    }

    protected override void ShowLevel(int index)
    {
        foreach (var layer in layers)
        {
            layer.Settings.Rate = ca.dustStormLevel[index].rateOverTime;
            SetBursts(layer, 1);
        }
    }
}
