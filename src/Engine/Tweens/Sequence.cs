namespace Engine;

/// <summary>Tweens, pauses and calls one after another or side by side. A killed one can be filled and played again.</summary>
public sealed class Sequence : Tween
{
    private readonly List<(float Start, Tween Tween)> parts = [];
    private float lastStart;
    private bool isFresh = true;

    internal Sequence() : base(null, 0, null, null) { }

    /// <summary>Adds a tween behind everything so far.</summary>
    public Sequence Append(Tween tween)
    {
        StartAnew();
        return Insert(Duration, tween);
    }

    /// <summary>Adds a tween beside the last one.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(float at, Tween tween)
    {
        StartAnew();
        tween.Join(this);
        lastStart = at;
        parts.Add((at + tween.Delay, tween));
        Duration = Math.Max(Duration, at + tween.Delay + (float.IsPositiveInfinity(tween.Total) ? tween.Duration : tween.Total));
        return this;
    }

    public Sequence AppendInterval(float seconds)
    {
        StartAnew();
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence AppendCallback(Action action) => Append(new Tween(null, 0, null, null).OnComplete(action));

    internal override void Seek(float seconds)
    {
        var time = Duration <= 0 ? 0 : Math.Min(seconds, Total) % Duration;
        if (seconds >= Duration && (time == 0 || seconds >= Total))
            time = Duration;
        foreach (var (start, tween) in parts.ToArray())
        {
            if (time < start || !tween.IsRunning)
                continue;
            tween.Begin();
            if (time - start >= tween.Total)
            {
                tween.Seek(tween.Total);
                tween.End();
            }
            else
                tween.Seek(time - start);
        }
    }

    // What was killed or has ended is forgotten as soon as something new is added.
    private void StartAnew()
    {
        if (IsRunning || isFresh && parts.Count == 0)
        {
            isFresh = false;
            return;
        }
        parts.Clear();
        Duration = 0;
        lastStart = 0;
        Revive();
    }
}
