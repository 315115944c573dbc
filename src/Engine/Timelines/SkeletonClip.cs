namespace Engine;

/// <summary>Plays an animation of its object's skeleton in sync with the director, even if the skeleton is replaced meanwhile.</summary>
public sealed class SkeletonClip : TimelineClip
{
    public string Plays { get; set; } = "";

    public bool IsLoop { get; set; } = true;

    protected override void OnPlay(float time)
    {
        if (FindSkeleton() is not { } skeleton || skeleton.Animation?.Name != Plays && !skeleton.Play(Plays, IsLoop))
            return;
        var length = skeleton.Animation!.Length;
        skeleton.Time = IsLoop && length > 0 ? time % length : MathF.Min(time, length);
    }

    private Skeleton? FindSkeleton() =>
        (Target!.GetBelow<SkeletonRenderer>(includeInactive: true)?.Skeleton) ?? Target!.GetBelow<SkeletonGraphic>(includeInactive: true)?.Skeleton;
}
