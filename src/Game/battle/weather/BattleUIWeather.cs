/// <summary>The weather on the battle's screen.</summary>
public class BattleUIWeather
{
    public void SetWeatherUIDetails(WeatherBaseCA? ca, bool isNormal) { }

    public void SetWeatherUIActive(bool isActive) { }
}
