/// <summary>A dust storm with a layer in the foreground and one in the background.</summary>
public class WeatherDustStorm(WeatherDustStormCA ca) : WeatherParticle(ca)
{
    public new WeatherDustStormCA ca => (WeatherDustStormCA)base.ca;

    protected override int LevelCount => ca.dustStormLevel.Count;

    public override void StopWeather()
    {
        base.StopWeather();
        SetBursts(0);
    }

    protected override void FindLayers(SceneObject weather)
    {
        AddLayer(weather.Find("Storms/ParticleFront"));
        AddLayer(weather.Find("Storms/ParticleBack"));
    }

    protected override void ShowLevel(int index)
    {
        foreach (var layer in layers)
            layer.Settings.Rate = ca.dustStormLevel[index].rateOverTime;
        SetBursts(1);
    }

    private void SetBursts(float probability)
    {
        foreach (var layer in layers)
            foreach (var burst in layer.Settings.Bursts)
                burst.Probability = probability;
    }
}

/// <summary>The record of a dust storm.</summary>
public class WeatherDustStormCA : WeatherBaseCA
{
    [Property("沙暴等级", Columns = "rateOverTime")] public List<WeatherDustStormFVO> dustStormLevel = [];
}

/// <summary>One level of a dust storm.</summary>
public class WeatherDustStormFVO
{
    [Property("粒子数")] public int rateOverTime;
}
