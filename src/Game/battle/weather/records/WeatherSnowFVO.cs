/// <summary>One strength of a snowfall.</summary>
public class WeatherSnowFVO
{
    public double mainVelocityMin;
    public double mainVelocityMax;
    public double sideVelocityMin;
    public double sideVelocityMax;
    public double EmissionPosX;
    public int rate;
    public double noiseStrength;

    /// <summary>The layer that rests at this strength.</summary>
    public string invalidParticle = "";

    public double fogSpeedMin;
    public double fogSpeedMax;

    /// <summary>From 0 to 255.</summary>
    public double alpha;

    public int fogRate;
}
