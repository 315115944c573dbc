/// <summary>Asks for the weather.</summary>
public class BuffJudgeWeather(BuffJudgeWeatherCA ca) : BuffJudge(ca)
{
    public new BuffJudgeWeatherCA ca = ca;

    /// <summary>
    /// Without a weather manager the left side is null, which equals no id: not met.
    /// </summary>
    protected override bool IsMet(IBuffSystem holder) => Partner.ManagerOrNone<WeatherManager>()?.GetCurWeatherId() == ca.weather.id;
}
