/// <summary>The record of a weather on the world map.</summary>
public class WeatherTrainMapCA : CABase
{
    [Path("素材路径")] public string resUrl = "";
}
