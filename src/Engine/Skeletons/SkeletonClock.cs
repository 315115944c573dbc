namespace Engine;

/// <summary>Lets a game that runs several steps in one frame update its skeletons only once.</summary>
public static class SkeletonClock
{
    /// <summary>While set, skeletons only accumulate time; the next update without it applies the sum.</summary>
    public static bool IsHeld { get; set; }
}
