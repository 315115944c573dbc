/// <summary>The record of a fog.</summary>
public class WeatherFogCA : WeatherBaseCA
{
    public List<WeatherFogFVO> fogLevel = [];
}
