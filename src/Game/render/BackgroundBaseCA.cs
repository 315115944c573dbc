/// <summary>The record of a place where battles happen.</summary>
public class BackgroundBaseCA : CABase
{
    public string resStr = "";
    public List<LevelWeatherFVO> forbidWeatherList = [];
}
