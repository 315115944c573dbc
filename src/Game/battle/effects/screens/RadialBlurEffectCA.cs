/// <summary>The record of a blur that rushes outwards.</summary>
public class RadialBlurEffectCA : EffectCA
{
    public int duration;
    public int fadeOutFrame;

    /// <summary>How fast the blur comes and goes.</summary>
    public double strength;
}
