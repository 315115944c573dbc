/// <summary>The record of a snowfall.</summary>
public class WeatherSnowCA : WeatherBaseCA
{
    public List<WeatherSnowFVO> snowLevel = [];
}
