/// <summary>A weather. This basic kind isn't visible and only gives its record's buff.</summary>
public class WeatherBase(WeatherBaseCA ca) : Product(ca)
{
    /// <summary>The weather has been stopped, and its last particles are still visible.</summary>
    public bool stoppingWeather;

    public new WeatherBaseCA ca => (WeatherBaseCA)base.ca;

    /// <summary>Sets the level, from 1, immediately or over the given number of frames.</summary>
    public virtual void SetLevel(int level, int waitFrame) { }

    public virtual void Update() { }

    public virtual void SetWeatherSpeed(float rate) { }

    public virtual void PlayWeather() { }

    public virtual void StopWeather() { }

    /// <summary>Starts the weather in its steady state, by simulating particles ahead.</summary>
    public virtual void AccelarateDuration() { }

    /// <summary>Applies the drift of a level, from 0.</summary>
    public virtual void DoDeflection(int level) { }

    public virtual void SetPostion(Vector3 position) { }

    public void SetWeatherLevel(int level, int frame) => SetLevel(level, frame);

    public void Stop() => StopWeather();

    public virtual void Play() => PlayWeather();

    public void PlayOnOpenning() => AccelarateDuration();

    public void ChangeWeather() => StopWeather();

    public void Deflection(int level) => DoDeflection(level - 1);

    public virtual void Deflection() { }

    public void SetSpeed(float rate) => SetWeatherSpeed(rate);

    public virtual void SetParent(SceneObject? parent) { }

    public virtual void SetActive(bool isActive) { }

    public virtual void SetLocalPostion(Vector3 position) { }
}

/// <summary>The record of a weather: the buff that it gives to all units, and its name in the UI.</summary>
public class WeatherBaseCA : CABase
{
    [Path("素材路径", For = WeatherFactory.Shown)] public string resUrl = "";
    [Property("组合路径")] public string combinePath = "";

    /// <summary>The battle frames between two buffs.</summary>
    [Property("间隔帧数")] public int intervalFrame;

    [Reference<BuffFactory>("天气buffId")] public FactoryOrder buffId = new();
    [Property("技能伤害")] public bool isSkill = true;

    /// <summary>The weather is a second one, in addition to the first.</summary>
    [Property("是否为第二天气")] public bool isSecond;

    /// <summary>The weather that is shown at home instead.</summary>
    [Obsolete, Reference<WeatherFactory>("对应家园id", For = WeatherFactory.Named)] public FactoryOrder homeid = new();

    [Path("天气图标", For = WeatherFactory.Named)] public string iconResUrl = "";
    [Obsolete, Path("背景图标", For = WeatherFactory.Named)] public string backgroundResUrl = "";
    [Translated("天气名称", For = WeatherFactory.Named)] public string weatherName = "";
    [Property("效果描述列表", For = WeatherFactory.Named, Columns = "#resUrl#text")] public List<WeatherDescriptionFVO> weatherDetailList = [];
}

/// <summary>One line about what a weather does.</summary>
public class WeatherDescriptionFVO
{
    [Path("图标路径")] public string resUrl = "";
    [Translated("描述文本")] public string text = "";
}
