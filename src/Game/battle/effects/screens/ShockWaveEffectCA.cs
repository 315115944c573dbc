/// <summary>The record of a wave that runs over the screen.</summary>
public class ShockWaveEffectCA : EffectCA
{
    /// <summary>Where on its way the wave begins, 0 to 1.</summary>
    public double startTime;

    public int duration;

    /// <summary>How much wider than high the wave is.</summary>
    public double shape;

    /// <summary>How far it gets, as a share of the screen.</summary>
    public double radius;

    /// <summary>What it loses of its force in each frame.</summary>
    public double atten;
}
