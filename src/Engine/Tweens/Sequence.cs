namespace Engine;

/// <summary>Tweens, pauses and calls one after another or side by side. A killed one can be filled and played again.</summary>
public sealed class Sequence : Tween
{
    private readonly List<Part> parts = [];
    private double shown;
    private float lastStart;

    // A sequence starts with its first part.
    internal Sequence() : base(null, 0) => SetEase(Ease.Linear);

    /// <summary>Adds a tween behind everything so far.</summary>
    public Sequence Append(Tween tween)
    {
        StartAnew();
        return Insert(Duration, tween);
    }

    /// <summary>Adds a tween beside the last one.</summary>
    public Sequence Join(Tween tween)
    {
        StartAnew();
        return Insert(lastStart, tween);
    }

    /// <summary>Adds a tween at a time of its own.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        StartAnew();
        tween.Join(this);
        lastStart = at;
        Add(new(at, tween, null), (float)tween.Length);
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        StartAnew();
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Adds a call behind everything so far; it comes in every round that runs forwards.</summary>
    public Sequence AppendCallback(Action action)
    {
        StartAnew();
        return InsertCallback(Duration, action);
    }

    public Sequence InsertCallback(float at, Action action)
    {
        StartAnew();
        lastStart = at;
        Add(new(at, null, action), 0);
        return this;
    }

    /// <summary>Kills the tweens of a target in this sequence; the others go on.</summary>
    internal int KillParts(object target, bool complete)
    {
        var count = 0;
        for (var index = 0; index < parts.Count; index++)
            if (parts[index].Tween is { } tween)
                count += Tweens.Kill(tween, target, complete);
        return count;
    }

    internal bool HasPart(object target)
    {
        foreach (var part in parts)
            if (part.Tween is { } tween && Tweens.Belongs(tween, target))
                return true;
        return false;
    }

    internal override void Leave()
    {
        for (var index = 0; index < parts.Count; index++)
            if (parts[index].Tween is { IsKilled: false } tween)
                tween.Leave();
        base.Leave();
    }

    protected override void Apply(float share, bool quiet)
    {
        var moment = (double)Math.Clamp(share, 0, 1) * Duration;
        var isBack = moment < shown;
        shown = moment;
        if (isBack)
            GoBack(moment);
        else
            GoOn(moment, quiet);
    }

    protected override void ApplyStart()
    {
        shown = 0;
        for (var index = parts.Count - 1; index >= 0; index--)
            parts[index].Reset();
    }

    private protected override void ApplyRoundStart() => ApplyStart();

    // By index, and with a mark on each call: a callback may add parts or jump to the end.
    private void GoOn(double moment, bool quiet)
    {
        for (var index = 0; index < parts.Count && parts[index].Start <= moment; index++)
        {
            var part = parts[index];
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
        for (var index = parts.Count - 1; index >= 0; index--)
        {
            var part = parts[index];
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
        var place = parts.Count;
        while (place > 0 && parts[place - 1].Start > part.Start)
            place--;
        parts.Insert(place, part);
        Duration = Math.Max(Duration, part.Start + length);
    }

    // Adding to a sequence that was killed or has ended removes its old parts.
    private void StartAnew()
    {
        if (IsRunning)
            return;
        parts.Clear();
        Duration = 0;
        lastStart = 0;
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
