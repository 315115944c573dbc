/// <summary>Snow in layers, with drifting fog. It can change gradually from level to level.</summary>
public sealed class WeatherSnow(WeatherSnowCA ca) : WeatherParticle(ca)
{
    private readonly Dictionary<string, ParticleSystem> _snow = [];
    private readonly Dictionary<string, ParticleSystem> _fog = [];
    private readonly WeatherSnowFVO _lvOffset = new();
    private Color _fogColor = Color.White;
    private bool _isLevelChanged;
    private int _frameAverage;

    /// <summary>The frames until the next level is reached.</summary>
    private int _count;

    public new WeatherSnowCA ca => (WeatherSnowCA)base.ca;

    protected override int LevelCount => ca.snowLevel.Count;

    public override void Update()
    {
        if (_isLevelChanged)
            StepLevel();
        base.Update();
    }

    public override void SetWeatherSpeed(float rate)
    {
        foreach (var layer in layers)
            layer.Settings.SimulationSpeed = rate;
    }

    public override void DoDeflection(int level)
    {
        if (level < 0 || level >= ca.snowLevel.Count)
            return;
        var row = ca.snowLevel[level];
        foreach (var name in new[] { "Back", "Front", "Side" })
            if (_snow.TryGetValue(name, out var layer))
                Drift(name, layer, row);
        if (level >= 2)
            SetFogSpeed(row);
    }

    public override void RecyclePrivate()
    {
        _isLevelChanged = false;
        base.RecyclePrivate();
    }

    protected override void FindLayers(SceneObject weather)
    {
        Find(weather, 0, _snow);
        Find(weather, 1, _fog);
    }

    protected override void ChangeLevel(int waitFrame)
    {
        _isLevelChanged = waitFrame > 0 && curLvIndex >= 0;
        if (!_isLevelChanged)
        {
            base.ChangeLevel(waitFrame);
            return;
        }
        _frameAverage = waitFrame / Math.Abs(finalLvIndex - curLvIndex);
        AimAtNext();
    }

    protected override void ShowLevel(int index)
    {
        var row = ca.snowLevel[index];
        foreach (var (name, layer) in _snow)
        {
            var isResting = name == row.invalidParticle;
            layer.Settings.Rate = isResting ? 0 : row.rate;
            if (isResting)
                continue;
            layer.Settings.AreaPosition = new((float)row.EmissionPosX, 0, 0);
            Drift(name, layer, row);
            if (name == "Side")
                layer.Settings.NoiseStrength = (float)row.noiseStrength;
        }
        foreach (var layer in _fog.Values)
            layer.Settings.Rate = row.fogRate;
        SetFogSpeed(row);
        SetFogAlpha(row.alpha / 255);
    }

    private void Find(SceneObject weather, int group, Dictionary<string, ParticleSystem> found)
    {
        foreach (var child in weather.Child(group)?.Children ?? [])
            if (AddLayer(child) is { } layer)
                found[child.Name] = layer;
    }

    private void StepLevel()
    {
        if (_count > 0)
        {
            _count--;
            Blend();
            return;
        }
        curLvIndex += Math.Sign(finalLvIndex - curLvIndex);
        ShowLevel(curLvIndex);
        _isLevelChanged = curLvIndex != finalLvIndex;
        if (_isLevelChanged)
            AimAtNext();
    }

    // Calculates the change per frame towards the next level.
    private void AimAtNext()
    {
        _count = _frameAverage;
        if (_count == 0)
            return;
        var from = ca.snowLevel[curLvIndex];
        var to = ca.snowLevel[curLvIndex + Math.Sign(finalLvIndex - curLvIndex)];
        _lvOffset.mainVelocityMin = (to.mainVelocityMin - from.mainVelocityMin) / _count;
        _lvOffset.mainVelocityMax = (to.mainVelocityMax - from.mainVelocityMax) / _count;
        _lvOffset.sideVelocityMin = (to.sideVelocityMin - from.sideVelocityMin) / _count;
        _lvOffset.sideVelocityMax = (to.sideVelocityMax - from.sideVelocityMax) / _count;
        _lvOffset.alpha = (to.alpha - from.alpha) / _count;
    }

    private void Blend()
    {
        foreach (var (name, layer) in _snow)
        {
            var (min, max) = VelocityOf(name, _lvOffset);
            SetVelocity(layer, layer.Settings.VelocityMin.x + min, layer.Settings.VelocityMax.x + max);
        }
        SetFogAlpha(_fogColor.a + _lvOffset.alpha / 255);
    }

    private void SetFogSpeed(WeatherSnowFVO row)
    {
        foreach (var (name, layer) in _fog)
        {
            var factor = name == "FogFront" ? 2 : 1;
            layer.Settings.StartSpeed = new((float)row.fogSpeedMin * factor, (float)row.fogSpeedMax * factor);
        }
    }

    private void SetFogAlpha(double alpha)
    {
        _fogColor.a = (float)alpha;
        foreach (var layer in _fog.Values)
            layer.Values.Set("_Color", _fogColor);
    }

    private static void Drift(string name, ParticleSystem layer, WeatherSnowFVO row)
    {
        var (min, max) = VelocityOf(name, row);
        SetVelocity(layer, min, max);
    }

    private static (float Min, float Max) VelocityOf(string name, WeatherSnowFVO row) =>
        name == "Side" ? ((float)row.sideVelocityMin, (float)row.sideVelocityMax) : ((float)row.mainVelocityMin, (float)row.mainVelocityMax);

    private static void SetVelocity(ParticleSystem layer, float min, float max)
    {
        layer.Settings.VelocityMin = layer.Settings.VelocityMin with { x = min };
        layer.Settings.VelocityMax = layer.Settings.VelocityMax with { x = max };
    }
}

/// <summary>The record of a snowfall.</summary>
public class WeatherSnowCA : WeatherBaseCA
{
    [Summary(typeof(WeatherFactory), nameof(WeatherFactory.ShowDetail))]
    [Property("等级细节")] public List<WeatherSnowFVO> snowLevel = [];
}

/// <summary>One level of a snowfall.</summary>
public class WeatherSnowFVO
{
    [Property("前后层最小速度")] public double mainVelocityMin;
    [Property("前后层最大速度")] public double mainVelocityMax;
    [Property("侧面雪最小速度")] public double sideVelocityMin;
    [Property("侧面雪最大速度")] public double sideVelocityMax;
    [Property("雪花数量")] public int rate;
    [Property("发射位置")] public double EmissionPosX;
    [Property("雪抖动频率")] public double noiseStrength;

    /// <summary>The layer that is switched off at this level.</summary>
    [Property("无效粒子序号，序列化")] public string invalidParticle = "";

    [Property("最小雾速度")] public double fogSpeedMin;
    [Property("最大雾速度")] public double fogSpeedMax;

    /// <summary>From 0 to 255.</summary>
    [Whole("雾透明度")] public double alpha;

    [Property("雾气数量")] public int fogRate;
}
