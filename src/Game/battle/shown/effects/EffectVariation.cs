/// <summary>The offset, size and rotation of an effect for one use: the record's values with a random part.</summary>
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

    /// <summary>A value plus a random part of the range. Use it for presentation only: the battle's state must not depend on it.</summary>
    public static float Draw(double value, double range) => (float)(range == 0 ? value : value + SafeMath.RandomUnsafe() * range);
}
