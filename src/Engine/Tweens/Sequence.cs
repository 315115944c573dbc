namespace Engine;

/// <summary>Plays tweens, pauses and callbacks in sequence or in parallel. After its end, it can be filled and played again.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(float Start, Tween Tween)> _parts = [];
    private float _lastStart;

    // A sequence is started when its first part is added.
    internal Sequence() : base(null, 0) => SetEase(Ease.Linear);

    /// <summary>Adds a tween at the end.</summary>
    public Sequence Append(Tween tween)
    {
        StartAnew();
        return Insert(Duration, tween);
    }

    /// <summary>Adds a tween that starts together with the last one.</summary>
    public Sequence Join(Tween tween)
    {
        StartAnew();
        return Insert(_lastStart, tween);
    }

    /// <summary>Adds a tween at a given time.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        StartAnew();
        tween.Sequence = this;
        _lastStart = at;
        var place = _parts.Count;
        while (place > 0 && _parts[place - 1].Start > at)
            place--;
        _parts.Insert(place, (at, tween));
        Duration = Math.Max(Duration, at + (float)tween.Length);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        StartAnew();
        _lastStart = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Adds a callback at the end.</summary>
    public Sequence AppendCallback(Action action) => Append(Tweens.After(0, action));

    /// <summary>Kills the tweens of a target in this sequence; the others continue.</summary>
    internal int KillParts(object target, bool complete)
    {
        var count = 0;
        for (var index = 0; index < _parts.Count; index++)
            count += Tweens.Kill(_parts[index].Tween, target, complete);
        return count;
    }

    internal bool HasPart(object target)
    {
        foreach (var (_, tween) in _parts)
            if (Tweens.Belongs(tween, target))
                return true;
        return false;
    }

    internal override void Leave()
    {
        for (var index = 0; index < _parts.Count; index++)
            if (_parts[index].Tween is { IsKilled: false } tween)
                tween.Leave();
        base.Leave();
    }

    // By index: a callback may add parts or jump to the end.
    protected override void Apply(float share)
    {
        // Lengths are rounded, and the last part must reach its end.
        var moment = share < 1 ? (double)share * Duration : Duration + Shortest;
        for (var index = 0; IsRunning && index < _parts.Count && _parts[index].Start <= moment; index++)
            if (_parts[index] is { Tween.IsRunning: true } part)
                part.Tween.GoTo(moment - part.Start);
    }

    // Adding to a sequence that was killed or has ended removes its old parts.
    private void StartAnew()
    {
        if (IsRunning)
            return;
        _parts.Clear();
        Duration = _lastStart = 0;
        Enlist();
    }
}
