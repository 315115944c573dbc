namespace Engine;

/// <summary>The keyframes of a skeleton's animation.</summary>
public sealed class SkeletonAnimation
{
    internal SkeletonAnimation(string name, float length) => (Name, Length) = (name, length);

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    public bool IsLoop { get; internal init; }

    /// <summary>Units forward in one loop. With a playback speed of walking speed × length ÷ travel, the feet don't slide.</summary>
    public float Travel { get; internal init; }

    /// <summary>The events in order of time.</summary>
    public IReadOnlyList<(float Time, string Name)> Events { get; internal set; } = [];

    internal BoneKeys[] Bones { get; set; } = [];
    internal SlotKeys[] Slots { get; set; } = [];

    /// <summary>The keys of a bone's offset from its rest position, or none for an axis without any.</summary>
    public (Keys<float>? X, Keys<float>? Y) FindMoves(int bone)
    {
        foreach (var keys in Bones)
            if (keys.Bone == bone)
                return (keys.X, keys.Y);
        return default;
    }
}
