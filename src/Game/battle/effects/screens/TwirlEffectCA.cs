/// <summary>The record of a whirl that draws in what lies behind it.</summary>
public class TwirlEffectCA : EffectCA
{
    /// <summary>Degrees at the middle.</summary>
    public double strength;

    /// <summary>How far the whirl turns in each frame.</summary>
    public double velocity;

    public int duration;
    public int fadeInFrame;
    public int fadeOutFrame;
    public double twirlScaleX;
    public double twirlScaleY;
}
