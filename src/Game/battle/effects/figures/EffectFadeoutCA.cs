/// <summary>The record of a figure that dissolves into shimmering air.</summary>
public class EffectFadeoutCA : EffectCA
{
    public double strength;
    public double velocity;
}
