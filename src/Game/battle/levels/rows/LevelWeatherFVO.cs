/// <summary>One weather of a list.</summary>
[Unexported]
public class LevelWeatherFVO
{
    [Reference<WeatherFactory>("天气")] public FactoryOrder weatherId = new();
}
