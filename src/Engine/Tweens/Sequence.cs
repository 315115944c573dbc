namespace Engine;

/// <summary>Plays tweens, pauses and callbacks in sequence or in parallel. After it was killed, it can be filled and played again.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Part> _parts = [];
    private double _shown;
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
        tween.Join(this);
        _lastStart = at;
        Add(new(at, tween, null), (float)tween.Length);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        StartAnew();
        _lastStart = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Adds a callback at the end. It is called in every loop that runs forwards.</summary>
    public Sequence AppendCallback(Action action)
    {
        StartAnew();
        return InsertCallback(Duration, action);
    }

    public Sequence InsertCallback(float at, Action action)
    {
        StartAnew();
        _lastStart = at;
        Add(new(at, null, action), 0);
        return this;
    }

    /// <summary>Kills the tweens of a target in this sequence; the others continue.</summary>
    internal int KillParts(object target, bool complete)
    {
        var count = 0;
        for (var index = 0; index < _parts.Count; index++)
            if (_parts[index].Tween is { } tween)
                count += Tweens.Kill(tween, target, complete);
        return count;
    }

    internal bool HasPart(object target)
    {
        foreach (var part in _parts)
            if (part.Tween is { } tween && Tweens.Belongs(tween, target))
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

    protected override void Apply(float share, bool quiet)
    {
        var moment = (double)Math.Clamp(share, 0, 1) * Duration;
        var isBack = moment < _shown;
        _shown = moment;
        if (isBack)
            GoBack(moment);
        else
            GoOn(moment, quiet);
    }

    protected override void ApplyStart()
    {
        _shown = 0;
        for (var index = _parts.Count - 1; index >= 0; index--)
            _parts[index].Reset();
    }

    private protected override void ApplyRoundStart() => ApplyStart();

    // By index, and with a mark on each call: a callback may add parts or jump to the end.
    private void GoOn(double moment, bool quiet)
    {
        for (var index = 0; index < _parts.Count && _parts[index].Start <= moment; index++)
        {
            var part = _parts[index];
            if (part.Tween is { IsRunning: true } tween)
                tween.GoTo(moment - part.Start, quiet);
            else if (part.Call is { } call && !part.IsCalled)
            {
                part.IsCalled = true;
                if (!quiet)
                    Guard.Run(call);
            }
            if (!IsRunning)
                return;
        }
    }

    private void GoBack(double moment)
    {
        for (var index = _parts.Count - 1; index >= 0; index--)
        {
            var part = _parts[index];
            if (part.Start > moment)
                part.Reset();
            else if (part.Tween is { } tween && moment - part.Start < tween.Length)
            {
                tween.Reopen();
                tween.GoTo(moment - part.Start, true);
            }
        }
    }

    private void Add(Part part, float length)
    {
        var place = _parts.Count;
        while (place > 0 && _parts[place - 1].Start > part.Start)
            place--;
        _parts.Insert(place, part);
        Duration = Math.Max(Duration, part.Start + length);
    }

    // Adding to a sequence that was killed or has ended removes its old parts.
    private void StartAnew()
    {
        if (IsRunning)
            return;
        _parts.Clear();
        Duration = 0;
        _lastStart = 0;
        Reset();
        Enlist();
    }

    private sealed class Part(float start, Tween? tween, Action? call)
    {
        public readonly float Start = start;
        public readonly Tween? Tween = tween;
        public readonly Action? Call = call;
        public bool IsCalled;

        public void Reset()
        {
            IsCalled = false;
            Tween?.Reset();
        }
    }
}
