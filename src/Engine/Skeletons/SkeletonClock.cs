namespace Engine;

/// <summary>Lets a game that steps several times in one frame work out its skeletons only once.</summary>
public static class SkeletonClock
{
    /// <summary>While set, skeletons only add up the time they are given; the next advance without it applies the sum.</summary>
    public static bool IsHeld { get; set; }
}
