/// <summary>Makes it rain or snow on the road at random.</summary>
public class TrainEnvirWeatherController
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private SceneObject? _particleWeather;
    private string _resPath = "";

    public int Id { get; private set; }

    /// <summary>Ends the last stretch's weather; whether this one has any is random. On the way both are in sight, so they fade.</summary>
    public void CreateWeather(TrainRoadMsgCA ca, SceneObject? parent)
    {
        if (_particleWeather is { } last)
        {
            var path = _resPath;
            Fade(last, 1, 0).OnKill(() => Unload(last, path));
        }
        (_particleWeather, _resPath, Id) = (null, "", 0);
        var count = ca.weatherList.Count;
        if (count < 1 || SafeMath.RandomUnsafe() >= ca.weatherRateSN / (double)SafeMath.safeNumberTime)
            return;
        var id = ca.weatherList[SafeMath.SafeNumberToInt(count * SafeMath.RandomSN())].weatherId.id;
        var weathers = Partner.Factory<WeatherFactory>();
        if (!weathers.HasRecord(id) || weathers.GetCA(id, false) is not WeatherTrainMapCA weather)
            return;
        (Id, _resPath) = (id, weather.resUrl);
        _particleWeather = Resources.GetRes<Template>(_resPath)?.Instantiate(parent);
        if (_particleWeather is not null)
            Fade(_particleWeather, 0, 1);
    }

    public void Clear()
    {
        Tweens.Kill(this);
        Unload(_particleWeather, _resPath);
        (_particleWeather, _resPath, Id) = (null, "", 0);
    }

    private Tween Fade(SceneObject weather, float from, float to)
    {
        Renderer[] parts = [.. weather.GetAllBelow<Renderer>()];
        return Tweens.Value(from, to, TrainEnvirParamManager.FadeTime, share => Array.ForEach(parts, part => part.Values.Set("_Alpha", share)), this);
    }

    private void Unload(SceneObject? weather, string path)
    {
        weather?.Destroy();
        if (path != "")
            Resources.UnloadRes(path, true, path);
    }
}
