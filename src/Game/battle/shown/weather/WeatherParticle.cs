/// <summary>A weather with particles. Once stopped, it is recycled when the last particles have disappeared.</summary>
public abstract class WeatherParticle : WeatherBase
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    /// <summary>The current level and the one that it changes to, from 0; -1 before the first.</summary>
    protected int curLvIndex = -1;
    protected int finalLvIndex = -1;

    /// <summary>The layers that must be empty before a stopped weather is recycled.</summary>
    protected readonly List<ParticleSystem> layers = [];

    private SceneObject? _weather;

    protected WeatherParticle(WeatherBaseCA ca) : base(ca) { }

    /// <summary>The number of levels in the record.</summary>
    protected abstract int LevelCount { get; }

    public override void Init()
    {
        base.Init();
        _weather = Resources?.GetRes<Template>(ca.resUrl, this)?.Instantiate();
        if (_weather is not null)
            FindLayers(_weather);
    }

    public override void InitParams()
    {
        base.InitParams();
        stoppingWeather = false;
        OEF.Instance.Add(this, Update);
    }

    public override void RecyclePrivate()
    {
        SetActive(false);
        curLvIndex = -1;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        base.Destroy();
        Resources?.UnloadRes(ca.resUrl, true, this);
        if (Alive(_weather))
            _weather.Destroy();
        _weather = null;
        layers.Clear();
    }

    public override void SetLevel(int level, int waitFrame)
    {
        var index = Math.Clamp(level - 1, 0, Math.Max(0, LevelCount - 1));
        if (LevelCount == 0 || index == curLvIndex)
            return;
        finalLvIndex = index;
        ChangeLevel(waitFrame);
    }

    public override void PlayWeather()
    {
        SetActive(true);
        foreach (var layer in layers)
            layer.Play();
    }

    public override void AccelarateDuration()
    {
        SetActive(true);
        foreach (var layer in layers)
            layer.Simulate(layer.Settings.Duration);
        PlayWeather();
    }

    public override void StopWeather()
    {
        stoppingWeather = true;
        foreach (var layer in layers)
            layer.Settings.Rate = 0;
    }

    public override void Update()
    {
        if (!stoppingWeather)
            return;
        var isOver = true;
        foreach (var layer in layers)
        {
            isOver &= layer.IsStopped;
            if (layer.Count == 0)
                layer.Stop();
        }
        if (!isOver)
            return;
        stoppingWeather = false;
        Recycle();
    }

    public override void Play()
    {
        SetActive(true);
        PlayWeather();
    }

    public override void Deflection() => DoDeflection(curLvIndex);

    public override void SetParent(SceneObject? parent) => _weather?.SetParent(parent);

    public override void SetPostion(Vector3 position)
    {
        if (_weather is not null)
            _weather.Position = position;
    }

    public override void SetLocalPostion(Vector3 position)
    {
        if (_weather is not null)
            _weather.LocalPosition = position;
    }

    public override void SetActive(bool isActive)
    {
        if (Alive(_weather))
            _weather.SetActive(isActive);
    }

    protected abstract void FindLayers(SceneObject weather);

    /// <summary>Applies a level.</summary>
    protected abstract void ShowLevel(int index);

    /// <summary>Changes to the final level immediately; overrides may do so gradually.</summary>
    protected virtual void ChangeLevel(int waitFrame)
    {
        ShowLevel(finalLvIndex);
        curLvIndex = finalLvIndex;
    }

    protected ParticleSystem? AddLayer(SceneObject? owner)
    {
        var layer = owner?.Get<ParticleSystem>();
        if (layer is not null)
            layers.Add(layer);
        return layer;
    }
}
