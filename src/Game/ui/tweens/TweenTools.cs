using Plume;

/// <summary>Makes the tweens of the screens. Scripts pass what is to be called at the end, and may have a tween remembered for <see cref="KillAll"/>.</summary>
public static partial class TweenTools
{
    private static readonly List<Sequence> _sequences = [];
    private static readonly List<Tween> _tweens = [];

    public static Sequence NewSequence()
    {
        var sequence = Tweens.Sequence();
        _sequences.Add(sequence);
        return sequence;
    }

    public static void OnCompleteSequence(Sequence sequence, Action? function) => sequence.SetComplete(Safe(function));

    /// <summary>Calls back when the sequence is killed. From now on <see cref="KillAll"/> leaves it to its owner.</summary>
    public static void OnKillSequenceCallback(Sequence sequence, Action? function)
    {
        sequence.OnKill(Safe(function));
        _sequences.Remove(sequence);
    }

    public static void KillSequence(Sequence? sequence)
    {
        if (sequence is null)
            return;
        sequence.Kill();
        _sequences.Remove(sequence);
    }

    public static void Complete(Tween tween) => tween.Complete();

    /// <summary>Ends all sequences and remembered tweens where they are, without their callbacks.</summary>
    public static void KillAll()
    {
        KillAll(_sequences);
        KillAll(_tweens);
    }

    public static void Kill(SceneObject transform) => Tweens.Kill(transform);

    public static Tween DoComplete(Tween tween, Action? cb) => tween.SetComplete(Safe(cb, tween.Target));

    /// <summary>Moves a tween to its end and ends it.</summary>
    public static Tween KillTween(Tween t, Action? f = null)
    {
        t.Kill(complete: true);
        return t;
    }

    public static Tween Delay(float duration, Action? OnComplete, bool isRecord = false) => Record(Tweens.After(duration, Safe(OnComplete)), isRecord);

    /// <summary>Remembers a tween for <see cref="KillAll"/> if asked to, and forgets those that have ended.</summary>
    private static Tween Record(Tween tween, bool isRecord)
    {
        if (!isRecord)
            return tween;
        _tweens.RemoveAll(static known => known.IsDone);
        _tweens.Add(tween);
        return tween;
    }

    // The list is emptied first, so that tweens which callbacks start are kept.
    private static void KillAll<T>(List<T> list) where T : Tween
    {
        var all = list.ToArray();
        list.Clear();
        foreach (var tween in all)
            tween.Kill();
    }

    /// <summary>Lets a script's function fail without ending more than itself; the log names the object that was moved.</summary>
    private static T? Safe<T>(T? function, object? target = null) where T : Delegate
    {
        if (function is null)
            return null;
        var thing = target as SceneObject ?? (target as Component)?.Owner;
        return ScriptGuard.Wrap(function, thing is null ? "A tween fails" : $"A tween fails at '{StringUtility.GetCurrTransformCallBackName(thing, "Tween")}'");
    }

    private static Color Parse(string colorStr)
    {
        Color.TryParse(colorStr, out var color);
        return color;
    }
}
