namespace Engine;

/// <summary>An animation's keyframes for one bone, relative to the rest pose: offsets are added, scales multiplied.</summary>
internal sealed class BoneKeys(int bone)
{
    public readonly int Bone = bone;
    public Keys<float>? X, Y, Turn, ScaleX, ScaleY;

    public void Apply(ref BonePose pose, float time)
    {
        if (X is not null)
            pose.X += X.At(time);
        if (Y is not null)
            pose.Y += Y.At(time);
        if (Turn is not null)
            pose.Turn += Turn.At(time);
        if (ScaleX is not null)
            pose.ScaleX *= ScaleX.At(time);
        if (ScaleY is not null)
            pose.ScaleY *= ScaleY.At(time);
    }
}
