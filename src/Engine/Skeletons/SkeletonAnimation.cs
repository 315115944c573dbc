namespace Engine;

/// <summary>How a figure departs from its rest over a stretch of time.</summary>
public sealed class SkeletonAnimation
{
    internal SkeletonAnimation(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    public bool IsLoop { get; internal init; }

    /// <summary>Units forward in one round: at speed × length ÷ travel no foot slides.</summary>
    public float Travel { get; internal init; }

    /// <summary>What happens when, in order of time.</summary>
    public IReadOnlyList<(float Time, string Name)> Events { get; internal set; } = [];

    internal BoneKeys[] Bones { get; set; } = [];
    internal SlotKeys[] Slots { get; set; } = [];

    /// <summary>How far a bone moves from its rest, or none where it doesn't.</summary>
    public (Keys<float>? X, Keys<float>? Y) FindMoves(int bone)
    {
        foreach (var keys in Bones)
            if (keys.Bone == bone)
                return (keys.X, keys.Y);
        return default;
    }
}
