/// <summary>The record of a weather on the world map.</summary>
public class WeatherTrainMapCA : CABase
{
    public string resUrl = "";
}
