/// <summary>One strength of a fog.</summary>
public class WeatherFogFVO
{
    public int rateOverTime;
}
