/// <summary>Rain with wind, which splashes on the ground.</summary>
public class WeatherRain(WeatherRainCA ca) : WeatherParticle(ca)
{
    private ParticleSystem? _rainFront;
    private ParticleSystem? _rainBack;
    private ParticleSystem? _rainSplash;

    public new WeatherRainCA ca => (WeatherRainCA)base.ca;

    protected override int LevelCount => ca.rainLevel.Count;

    public override void PlayWeather()
    {
        base.PlayWeather();
        _rainSplash?.Play();
    }

    public override void AccelarateDuration()
    {
        _rainSplash?.Simulate(_rainSplash.Settings.Duration);
        base.AccelarateDuration();
    }

    protected override void FindLayers(SceneObject weather)
    {
        _rainFront = AddLayer(weather.Find("ParticleFront"));
        _rainBack = AddLayer(weather.Find("ParticleBack"));
        // Not added to the layers: it continues until the last drop has fallen.
        _rainSplash = weather.Find("ParticleSplash")?.Get<ParticleSystem>();
    }

    protected override void ShowLevel(int index)
    {
        var row = ca.rainLevel[index];
        Blow(_rainFront, row.windForce, row.rateOverTimeFront);
        Blow(_rainBack, row.windForce, row.rateOverTimeBack);
        if (_rainSplash is not null)
            _rainSplash.Settings.Rate = row.rateOverTimeSplash;
    }

    // Strong wind blows the drops away, so they are emitted further upwind.
    private static void Blow(ParticleSystem? layer, int wind, int rate)
    {
        if (layer is null)
            return;
        layer.Settings.Rate = rate;
        layer.Settings.Force = layer.Settings.Force with { x = wind };
        layer.Owner.LocalPosition = layer.Owner.LocalPosition with { x = -(wind / 2) };
    }
}

/// <summary>The record of a rain.</summary>
public class WeatherRainCA : WeatherBaseCA
{
    [Property("下雨等级", Columns = "windForce#rateOverTimeFront#rateOverTimeBack")] public List<WeatherRainFVO> rainLevel = [];
}

/// <summary>One level of a rain.</summary>
public class WeatherRainFVO
{
    [Property("风力")] public int windForce;
    [Property("粒子数量(前)")] public int rateOverTimeFront;
    [Property("粒子数量(后)")] public int rateOverTimeBack;
    [Property("粒子(地面)")] public int rateOverTimeSplash;
}
