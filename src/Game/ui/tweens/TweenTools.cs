using Plume;

/// <summary>Creates tweens for scripts, with their callbacks. Tweens can be recorded for <see cref="KillAll"/>.</summary>
public static partial class TweenTools
{
    private static readonly List<Sequence> Sequences = [];
    private static readonly List<Tween> Running = [];

    public static Sequence NewSequence()
    {
        var sequence = Tweens.Sequence();
        Sequences.Add(sequence);
        return sequence;
    }

    public static void OnCompleteSequence(Sequence sequence, Action? function) => sequence.SetComplete(Safe(function));

    /// <summary>Sets the callback for when the sequence is killed, and excludes the sequence from <see cref="KillAll"/>.</summary>
    public static void OnKillSequenceCallback(Sequence sequence, Action? function)
    {
        sequence.SetKill(Safe(function));
        Sequences.Remove(sequence);
    }

    public static void KillSequence(Sequence? sequence)
    {
        if (sequence is null)
            return;
        sequence.Kill();
        Sequences.Remove(sequence);
    }

    public static void Complete(Tween tween) => tween.Complete();

    /// <summary>Stops all sequences and recorded tweens at their present values, without completing them.</summary>
    public static void KillAll()
    {
        KillEach(Sequences);
        KillEach(Running);
    }

    public static void Kill(SceneObject transform) => Tweens.Kill(transform);

    public static Tween DoComplete(Tween tween, Action? callback) => tween.SetComplete(Safe(callback, tween.Target));

    /// <summary>Completes a tween and removes it.</summary>
    public static Tween KillTween(Tween tween, Action? callback = null)
    {
        tween.Kill(complete: true);
        return tween;
    }

    public static Tween Delay(float duration, Action? OnComplete, bool isRecord = false) => Record(Tweens.After(duration, Safe(OnComplete)), isRecord);

    /// <summary>Records a tween for <see cref="KillAll"/> if requested, and removes finished ones from the record.</summary>
    private static Tween Record(Tween tween, bool isRecord)
    {
        if (!isRecord)
            return tween;
        Running.RemoveAll(static known => known.IsDone);
        Running.Add(tween);
        return tween;
    }

    // The list is cleared first, so that tweens which callbacks start are kept.
    private static void KillEach<T>(List<T> list) where T : Tween
    {
        var all = list.ToArray();
        list.Clear();
        foreach (var tween in all)
            tween.Kill();
    }

    /// <summary>Catches the errors of a script's callback; the log names the tween's object.</summary>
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
