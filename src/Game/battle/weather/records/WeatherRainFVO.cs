/// <summary>One strength of a rain.</summary>
public class WeatherRainFVO
{
    public int windForce;
    public int rateOverTimeFront;
    public int rateOverTimeBack;
    public int rateOverTimeSplash;
}
