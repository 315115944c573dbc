/// <summary>Where an effect lies, how large and how turned it is this time: what its record says and what chance adds.</summary>
public struct EffectVariation
{
    public float OffsetX;
    public float OffsetY;
    public float ScaleX;
    public float ScaleY;
    public float Rotation;

    public static EffectVariation Of(EffectCA ca) => new()
    {
        OffsetX = Draw(ca.offsetX, ca.randomOffsetX),
        OffsetY = Draw(ca.offsetY, ca.randomOffsetY),
        ScaleX = Draw(ca.scaleX, ca.randomScaleX),
        ScaleY = Draw(ca.scaleY, ca.randomScaleY),
        Rotation = Draw(ca.startRotation, ca.randomRotation),
    };

    /// <summary>A value and up to a range more. Nothing that the battle reads may be drawn here.</summary>
    public static float Draw(double value, double range) => (float)(range == 0 ? value : value + SafeMath.RandomUnsafe() * range);
}
