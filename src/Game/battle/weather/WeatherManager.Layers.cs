public partial class WeatherManager
{
    public int GetCurWeatherId() => _first.Weather?.ca.id ?? -1;

    public int GetCurSecondWeatherId() => _second.Weather?.ca.id ?? -1;

    /// <summary>Starts a weather; at the start of the battle in its steady state. Its record says whether it is the first or the second.</summary>
    public void CreateWeather(int id, int level, bool isOpening)
    {
        if (id < 1 || Partner.Factory<WeatherFactory>().Produce(id) is not WeatherBase weather)
            return;
        weather.SetPostion(new Vector3(SafeMath.SafeNumberToFloat(Levels.GetFightAreaCenterX_SN()), 0, 0));
        weather.SetLevel(level, 0);
        if (isOpening)
            weather.AccelarateDuration();
        else
            weather.PlayWeather();
        var isSecond = weather.ca.isSecond;
        (isSecond ? _second : _first).Weather = weather;
        Preferences.Set(isSecond ? "secondWeather" : "weather", id);
        if (isSecond || weather.ca.mod != "只加BUFF")
            Battle.Screen?.ShowWeather(weather.ca, isSecond);
    }

    public void SetDefaultWeather(int weatherId, int weatherLv) => _first.Default = (weatherId, weatherLv);

    public void SetDefaultSecondWeather(int weatherId, int weatherLv) => _second.Default = (weatherId, weatherLv);

    /// <summary>Imposes a weather for a number of frames.</summary>
    public void ChangeWeather(int id, int level, int durationFrame) => Impose(_first, id, level, durationFrame);

    /// <summary>Imposes a second weather for a number of frames.</summary>
    public void ChangeSecondWeather(int id, int level, int durationFrame) => Impose(_second, id, level, durationFrame);

    public void StopWeather() => Stop(_first);

    public void StopSecondWeather() => Stop(_second);

    public void Play() => _first.Weather?.PlayWeather();

    public void PlaySecond() => _second.Weather?.PlayWeather();

    public void Setlevel(int level, int waitFrame) => _first.Weather?.SetLevel(level, waitFrame);

    public void SetSecondlevel(int level, int waitFrame) => _second.Weather?.SetLevel(level, waitFrame);

    public void SetSpeed(float rate) => _first.Weather?.SetWeatherSpeed(rate);

    public void SetSecondSpeed(float rate) => _second.Weather?.SetWeatherSpeed(rate);

    public void OpenDeflection(int level) => _first.Weather?.DoDeflection(level - 1);

    public void OpenSecondDeflection(int level) => _second.Weather?.DoDeflection(level - 1);

    /// <summary>Kept for Lua; does nothing.</summary>
    public void CloseDeflection() { }

    /// <summary>Kept for Lua; does nothing.</summary>
    public void CloseSecondDeflection() { }

    public void SetPostiton(Vector3 position) => _first.Weather?.SetPostion(position);

    public void SetSecondPostiton(Vector3 position) => _second.Weather?.SetPostion(position);

    /// <summary>Kept for Lua; does nothing.</summary>
    public void SetLocalPostion(Vector3 localPos) { }

    /// <summary>Kept for Lua; does nothing.</summary>
    public void SetSecondLocalPostion(Vector3 localPos) { }

    // Removes a weather immediately, so that no particles are left in the next battle.
    private static void Drop(WeatherLayer layer)
    {
        if (layer.Weather is { isRecycled: false } weather)
        {
            weather.StopWeather();
            weather.Recycle();
        }
        layer.Weather = null;
        layer.Reset();
    }

    private void Impose(WeatherLayer layer, int id, int level, int durationFrame)
    {
        layer.IsDefault = false;
        layer.FramesLeft = durationFrame;
        Change(layer, id, level);
    }

    private void Change(WeatherLayer layer, int id, int level)
    {
        if (layer.Weather is { } running && running.ca.id == id)
        {
            running.SetLevel(level, 0);
            return;
        }
        Stop(layer);
        CreateWeather(id, level, false);
        Events.Broadcast(Enum_Event.WeatherChange);
    }

    // Weathers with particles fade out and recycle themselves later; all others end immediately.
    private void Stop(WeatherLayer layer)
    {
        if (layer.Weather is { } weather)
        {
            weather.StopWeather();
            if (!weather.stoppingWeather)
                weather.Recycle();
        }
        layer.Weather = null;
        Battle.Screen?.ShowWeather(null, layer == _second);
    }
}
