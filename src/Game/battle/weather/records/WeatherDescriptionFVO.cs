/// <summary>One line about what a weather does.</summary>
public class WeatherDescriptionFVO
{
    public string resUrl = "";
    public string text = "";
}
