/// <summary>The record of a dust storm.</summary>
public class WeatherDustStormCA : WeatherBaseCA
{
    public List<WeatherDustStormFVO> dustStormLevel = [];
}
