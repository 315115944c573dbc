/// <summary>Makes it rain or snow on the road at random.</summary>
public class TrainEnvirWeatherController(TrainEnvirParamManager owner)
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private SceneObject? _particleWeather;
    private string _resPath = "";

    public int Id { get; private set; }

    /// <summary>Ends the last stretch's weather; whether this one has any is random.</summary>
    public void CreateWeather(TrainRoadMsgCA ca, SceneObject? parent)
    {
        Clear();
        var count = ca.weatherList.Count;
        if (count < 1 || SafeMath.RandomUnsafe() >= ca.weatherRateSN / (double)SafeMath.safeNumberTime)
            return;
        var id = ca.weatherList[SafeMath.SafeNumberToInt(count * SafeMath.RandomSN())].weatherId.id;
        var weathers = Partner.Factory<WeatherFactory>();
        if (!weathers.HasRecord(id) || weathers.GetCA(id, false) is not WeatherTrainMapCA weather)
            return;
        (Id, _resPath) = (id, weather.resUrl);
        _particleWeather = Resources.GetRes<Template>(_resPath, owner)?.Instantiate(parent);
    }

    public void Clear()
    {
        if (_resPath != "")
            Resources.UnloadRes(_resPath, true, owner);
        _particleWeather?.Destroy();
        (_particleWeather, _resPath, Id) = (null, "", 0);
    }
}
