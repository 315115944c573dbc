/// <summary>One strength of a dust storm.</summary>
public class WeatherDustStormFVO
{
    public int rateOverTime;
}
