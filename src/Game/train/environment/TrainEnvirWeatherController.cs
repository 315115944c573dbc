/// <summary>Lets it rain or snow on the road, now and then.</summary>
public class TrainEnvirWeatherController(TrainEnvirParamManager owner)
{
    private TrainRoadMsgCA? ca;
    private SceneObject? _particleWeather;
    private string resPath = "";

    private static ResManager? Resources => CBus.Instance.GetManager("ResManager", true) as ResManager;

    /// <summary>Makes one of a stretch's weathers, if chance wants one.</summary>
    public void CreateWeather(TrainRoadMsgCA ca, SceneObject? parent)
    {
        this.ca = ca;
        var count = ca.weatherList.Count;
        if (count < 1 || SafeMath.RandomUnsafe() >= ca.weatherRateSN / (double)SafeMath.safeNumberTime)
            return;
        var id = ca.weatherList[SafeMath.SafeNumberToInt(count * SafeMath.RandomSN())].weatherId.id;
        if (id < 1 || CBus.Instance.GetFactory("WeatherFactory")?.GetCA(id, false) is not WeatherTrainMapCA weather)
            return;
        Clear();
        resPath = weather.resUrl;
        _particleWeather = Resources?.GetRes<Template>(resPath, owner)?.Instantiate(parent);
    }

    public void Clear()
    {
        if (resPath != "")
            Resources?.UnloadRes(resPath, true, owner);
        _particleWeather?.Destroy();
        (ca, _particleWeather, resPath) = (null, null, "");
    }
}
