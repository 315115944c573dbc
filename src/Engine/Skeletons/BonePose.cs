namespace Engine;

/// <summary>The current pose of a bone, relative to its parent.</summary>
internal struct BonePose
{
    public float X, Y, Turn, ScaleX, ScaleY;

    public static BonePose Mix(in BonePose from, in BonePose to, float share) => new()
    {
        X = from.X + (to.X - from.X) * share,
        Y = from.Y + (to.Y - from.Y) * share,
        Turn = from.Turn + Blend.Shorter(to.Turn - from.Turn) * share,
        ScaleX = from.ScaleX + (to.ScaleX - from.ScaleX) * share,
        ScaleY = from.ScaleY + (to.ScaleY - from.ScaleY) * share,
    };
}
