/// <summary>A weather. This one shows nothing; its record's buff is all it does.</summary>
public class WeatherBase(WeatherBaseCA ca) : Product(ca)
{
    /// <summary>What is left of it is dying away.</summary>
    public bool stoppingWeather;

    public new WeatherBaseCA ca => (WeatherBaseCA)base.ca;

    /// <summary>Chooses a strength, from 1 on, at once or over some frames.</summary>
    public virtual void SetLevel(int level, int waitFrame) { }

    public virtual void Update() { }

    public virtual void SetWeatherSpeed(float rate) { }

    public virtual void PlayWeather() { }

    public virtual void StopWeather() { }

    /// <summary>Begins as if it had been there for a while.</summary>
    public virtual void AccelarateDuration() { }

    /// <summary>Moves as at a strength, from 0 on.</summary>
    public virtual void DoDeflection(int level) { }

    public virtual void SetPostion(Vector3 pos) { }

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

    public virtual void SetLocalPostion(Vector3 pos) { }
}

/// <summary>The record of a weather: the buff that it gives everybody, and how the screen names it.</summary>
public class WeatherBaseCA : CABase
{
    public string resUrl = "";

    /// <summary>Battle frames between two buffs.</summary>
    public int intervalFrame;

    public FactoryOrder buffId = new();
    public bool isSkill = true;

    /// <summary>The weather that stands for this one at home.</summary>
    public FactoryOrder homeid = new();

    public string iconResUrl = "";
    public string backgroundResUrl = "";
    public string weatherName = "";
    public List<WeatherDescriptionFVO> weatherDetailList = [];

    /// <summary>It comes on top of another weather.</summary>
    public bool isSecond;

    public string combinePath = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}

/// <summary>One line about what a weather does.</summary>
public class WeatherDescriptionFVO
{
    public string resUrl = "";
    public string text = "";
}
