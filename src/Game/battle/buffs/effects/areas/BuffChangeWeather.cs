/// <summary>Changes the weather for a limited time.</summary>
public class BuffChangeWeather(BuffChangeWeatherCA ca) : BuffBase(ca)
{
    public new BuffChangeWeatherCA ca => (BuffChangeWeatherCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var weathers = Partner.Manager<WeatherManager>();
        // An order that leads to no weather record changes nothing.
        if (ca.weatherId.GetCA<WeatherBaseCA>() is not { } weather)
            return 0;
        // The weather's own record, not this buff, decides whether it goes in as the second
        // weather or as the main one. Level and duration are passed on alike in both cases.
        if (weather.isSecond)
            weathers.ChangeSecondWeather(weather.id, ca.weatherLv, ca.durationFrame);
        else
            weathers.ChangeWeather(weather.id, ca.weatherLv, ca.durationFrame);
        return 0;
    }
}

/// <summary>The record of a change of the weather.</summary>
public class BuffChangeWeatherCA : BuffBaseCA
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weatherId = new();
    [Property("天气等级")] public int weatherLv;
    /// <summary>
    /// Starts at 1, so a record that leaves it out asks for a single frame.
    /// </summary>
    [Property("持续帧数")] public int durationFrame = 1;
}
