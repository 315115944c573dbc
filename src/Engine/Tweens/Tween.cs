namespace Engine;

/// <summary>Changes something over a stretch of time. It starts by itself, and ends silently when its target is gone.</summary>
public class Tween : IWaitable
{
    private readonly Action? begin;
    private readonly Action<float>? apply;
    private Action? started, completed, killed;
    private Action<float>? stepped;
    private Func<float, float>? curve;
    private bool hasBegun;
    private bool isListed;

    internal Tween(object? target, float duration, Action? begin, Action<float>? apply)
    {
        Target = target;
        Duration = Math.Max(0, duration);
        this.begin = begin;
        this.apply = apply;
        Tweens.Add(this);
        isListed = true;
    }

    public object? Target { get; private set; }

    /// <summary>Seconds of one round, without the delay.</summary>
    public float Duration { get; protected set; }

    /// <summary>Seconds since the first round began.</summary>
    public float Elapsed { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether it will still change something; false in its own completion callback.</summary>
    public bool IsRunning => isListed;

    public bool IsDone => !isListed;

    internal bool RunsInSteps { get; private set; }
    internal bool IgnoresScale { get; private set; }
    internal Sequence? Sequence { get; set; }
    internal float Delay { get; private set; }
    internal float Total => Loops < 0 ? float.PositiveInfinity : Duration * Loops;

    private int Loops { get; set; } = 1;
    private bool Returns { get; set; }
    private Ease Curve { get; set; }

    public Tween SetEase(Ease ease)
    {
        Curve = ease;
        return this;
    }

    public Tween SetEase(Func<float, float> own)
    {
        curve = own;
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        Delay = Math.Max(0, seconds);
        return this;
    }

    /// <summary>−1 never ends; a returning one goes back every second round.</summary>
    public Tween SetLoops(int loops, bool returns = false)
    {
        Loops = loops;
        Returns = returns;
        return this;
    }

    /// <summary>Runs with the fixed steps instead of the frames.</summary>
    public Tween InSteps()
    {
        RunsInSteps = true;
        return this;
    }

    /// <summary>Runs on when the game's time stands still.</summary>
    public Tween InRealTime()
    {
        IgnoresScale = true;
        return this;
    }

    /// <summary>Says whose tween it is, for <see cref="Tweens.Kill"/>.</summary>
    public Tween SetTarget(object? target)
    {
        Target = target;
        return this;
    }

    public Tween OnStart(Action action)
    {
        started += action;
        return this;
    }

    /// <summary>Called with the share of the way after every change.</summary>
    public Tween OnStep(Action<float> action)
    {
        stepped += action;
        return this;
    }

    public Tween OnComplete(Action? action)
    {
        completed += action;
        return this;
    }

    /// <summary>Replaces what was to be called at the end.</summary>
    public Tween SetComplete(Action? action)
    {
        completed = action;
        return this;
    }

    /// <summary>Called when the tween is let go of, however it ended.</summary>
    public Tween OnKill(Action? action)
    {
        killed += action;
        return this;
    }

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    public void Rewind()
    {
        Elapsed = 0;
        if (hasBegun)
            Show(0);
    }

    public void Restart()
    {
        Rewind();
        IsPaused = false;
        Revive();
    }

    /// <summary>Jumps to the end; the completion callback runs.</summary>
    public void Complete()
    {
        if (!isListed)
            return;
        Begin();
        Seek(float.IsPositiveInfinity(Total) ? Duration : Total);
        End();
    }

    /// <summary>Stops where it is, or at the end when asked.</summary>
    public void Kill(bool complete = false)
    {
        if (!isListed)
            return;
        if (complete)
        {
            Complete();
            return;
        }
        Leave();
    }

    internal void Advance(float seconds)
    {
        if (IsPaused)
            return;
        if (Target is Living { IsGone: true })
        {
            isListed = false;
            return;
        }
        if (Delay > 0)
        {
            Delay -= seconds;
            if (Delay > 0)
                return;
            seconds = -Delay;
            Delay = 0;
        }
        Begin();
        Elapsed += seconds;
        var total = Total;
        if (Elapsed < total)
        {
            Seek(Elapsed);
            return;
        }
        Seek(total);
        End();
    }

    /// <summary>Shows the moment so many seconds after the start.</summary>
    internal virtual void Seek(float seconds)
    {
        Elapsed = seconds;
        if (Duration <= 0)
        {
            Show(1);
            return;
        }
        var rounds = seconds / Duration;
        var round = Math.Min((int)rounds, Loops < 0 ? int.MaxValue : Loops - 1);
        var share = Math.Min(1, rounds - round);
        Show(Returns && round % 2 == 1 ? 1 - share : share);
    }

    internal void Begin()
    {
        if (hasBegun)
            return;
        hasBegun = true;
        begin?.Invoke();
        started?.Invoke();
    }

    // It is off the list before anybody hears of it: in their eyes it has stopped.
    internal void End()
    {
        if (!isListed)
            return;
        isListed = false;
        completed?.Invoke();
        killed?.Invoke();
    }

    /// <summary>Lets a sequence drive the tween.</summary>
    internal void Join(Sequence sequence)
    {
        Sequence = sequence;
        isListed = true;
    }

    internal void Revive()
    {
        if (isListed)
            return;
        isListed = true;
        Elapsed = 0;
        Tweens.Add(this);
    }

    internal void Leave()
    {
        isListed = false;
        killed?.Invoke();
    }

    private void Show(float share)
    {
        var eased = curve is null ? Easing.At(Curve, share) : curve(share);
        apply?.Invoke(eased);
        stepped?.Invoke(eased);
    }
}
