/// <summary>The record of a rain.</summary>
public class WeatherRainCA : WeatherBaseCA
{
    public List<WeatherRainFVO> rainLevel = [];
}
