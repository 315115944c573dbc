namespace Engine;

/// <summary>Creates and runs tweens, and kills them by their target.</summary>
public static partial class Tweens
{
    private static readonly List<Tween> Listed = [];

    /// <summary>The number of running tweens, including paused ones; a sequence counts as one.</summary>
    public static int Count
    {
        get
        {
            var count = 0;
            foreach (var tween in Listed)
                if (tween is { IsRunning: true, Sequence: null })
                    count++;
            return count;
        }
    }

    /// <summary>Whether a target has a running tween, including those in sequences.</summary>
    public static bool Has(object target)
    {
        foreach (var tween in Listed)
            if (tween.Sequence is null && Belongs(tween, target))
                return true;
        return false;
    }

    /// <summary>Kills all tweens of a target, including those in sequences, and returns their number. They stay where they are or jump to their end.</summary>
    public static int Kill(object target, bool complete = false)
    {
        var count = 0;
        for (var index = 0; index < Listed.Count; index++)
            if (Listed[index].Sequence is null)
                count += Kill(Listed[index], target, complete);
        return count;
    }

    /// <summary>Kills all tweens, without calling their completion callbacks.</summary>
    public static void KillAll()
    {
        // Tweens that are started by a kill callback are kept.
        for (int index = 0, count = Listed.Count; index < count; index++)
            if (Listed[index].Sequence is null)
                Listed[index].Kill();
    }

    internal static int Kill(Tween tween, object target, bool complete)
    {
        if (!tween.IsRunning)
            return 0;
        if (!Equals(tween.Target, target))
            return tween is Sequence sequence ? sequence.KillParts(target, complete) : 0;
        tween.Kill(complete);
        return 1;
    }

    internal static bool Belongs(Tween tween, object target) =>
        tween.IsRunning && (Equals(tween.Target, target) || tween is Sequence sequence && sequence.HasPart(target));

    internal static void Add(Tween tween)
    {
        if (tween.IsListed)
            return;
        tween.IsListed = true;
        Listed.Add(tween);
    }

    internal static void AdvanceFrame() => Advance(false, Clock.FrameDelta, Clock.RealDelta);

    internal static void AdvanceStep() => Advance(true, Clock.Step, Clock.Step);

    internal static void Reset() => Listed.Clear();

    private static void Advance(bool inSteps, float scaled, float real)
    {
        var isStale = false;
        for (int index = 0, count = Listed.Count; index < count && index < Listed.Count; index++)
        {
            var tween = Listed[index];
            if (tween is { IsRunning: true, Sequence: null } && tween.RunsInSteps == inSteps && (tween.IgnoresScale || Clock.Scale > 0))
                tween.Advance(tween.IgnoresScale ? real : scaled, inSteps);
            isStale |= !tween.IsRunning || tween.Sequence is not null;
        }
        if (isStale)
            Listed.RemoveAll(static tween => !(tween.IsListed = tween.IsRunning && tween.Sequence is null));
    }
}
