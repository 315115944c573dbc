/// <summary>A weather with a post-processing effect.</summary>
public class WeatherPostEffect(WeatherPostEffectCA ca) : WeatherBase(ca)
{
    private PostProcessBase? _postEffect;

    public new WeatherPostEffectCA ca => (WeatherPostEffectCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _postEffect = Partner.ManagerOrNone<CameraManager>()?.GetPostProcessEffect(ca.postEffectName);
        if (_postEffect is null)
            return;
        if (!_postEffect.Initialized)
            _postEffect.Init();
        foreach (var row in ca.floatValueList)
            _postEffect.SetPropertyFloat(row.key, (float)row.value);
    }

    public override void PlayWeather() => _postEffect?.Enable(true);

    public override void AccelarateDuration() => PlayWeather();

    public override void StopWeather() => _postEffect?.Enable(false);

    // A restarted battle keeps its camera.
    public override void RecyclePrivate()
    {
        StopWeather();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        _postEffect = null;
        base.Destroy();
    }
}

/// <summary>The record of a weather with a post-processing effect.</summary>
public class WeatherPostEffectCA : WeatherBaseCA
{
    [Property("特效名字")] public string postEffectName = "";
    [Property("浮点数值列表", Columns = "key#value")] public List<PostEffectPropertyFloatFVO> floatValueList = [];
}

/// <summary>A parameter of the post-processing effect.</summary>
public class PostEffectPropertyFloatFVO
{
    [Property("关键字")] public string key = "";
    [Property("值")] public double value;
}
