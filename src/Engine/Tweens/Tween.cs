namespace Engine;

/// <summary>Changes something over a stretch of time. It starts by itself, and ends silently when its target is gone.</summary>
public abstract partial class Tween : IWaitable
{
    private const float Shortest = 1e-4f;

    private double time;
    private int round;
    private int madeInFrame;
    private long madeInStep;
    private bool hasBegun;
    private bool isStarted;

    internal Tween(object? target, float seconds)
    {
        Target = target;
        Duration = seconds < Shortest ? 0 : seconds;
    }

    public object? Target { get; private set; }

    /// <summary>Seconds of one round, without the delay.</summary>
    public float Duration { get; protected set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether it will still change something, now or when it is no longer paused; false in its own completion callback.</summary>
    public bool IsRunning { get; private set; }

    public bool IsDone => !IsRunning;

    /// <summary>The sequence that drives it, or none.</summary>
    internal Sequence? Sequence { get; private set; }

    internal bool IsListed { get; set; }

    /// <summary>Ended before its time; a sequence that begins again leaves it out.</summary>
    internal bool IsKilled { get; private set; }

    /// <summary>Seconds from the beginning of the delay to the end of the last round.</summary>
    internal double Length => Delay + (Duration == 0 ? 0 : loops < 0 ? double.PositiveInfinity : (double)Duration * loops);

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Back to the values at the start, and stays there until it is played.</summary>
    public void Rewind()
    {
        Reset();
        Enlist();
        IsPaused = true;
    }

    /// <summary>Plays from the beginning, also after the end.</summary>
    public void Restart()
    {
        Rewind();
        IsPaused = false;
    }

    /// <summary>Jumps to the end; the completion callback runs. An endless tween ends its present round.</summary>
    public void Complete()
    {
        if (!IsRunning)
            return;
        var rounds = loops;
        if (loops < 0)
            loops = round + 1;
        GoTo(Length);
        loops = rounds;
    }

    /// <summary>Stops where it is, or at the end when asked.</summary>
    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        if (!IsRunning)
            return;
        IsRunning = false;
        IsKilled = true;
        Leave();
    }

    /// <summary>Passes time; in the frame or step in which it was made, a tween doesn't move yet.</summary>
    internal void Advance(float seconds, bool inSteps)
    {
        if (IsPaused || (inSteps ? madeInStep == Clock.StepCount : madeInFrame == Clock.FrameCount))
            return;
        GoTo(time + seconds);
    }

    /// <summary>Shows a moment, counted from the beginning of the delay, and runs the callbacks of everything passed on the way.</summary>
    internal void GoTo(double moment, bool quiet = false)
    {
        if (Target is Living { IsGone: true })
        {
            IsRunning = false;
            IsKilled = true;
            return;
        }
        var end = Length;
        time = Math.Clamp(moment, 0, end);
        if (time < Delay && !isStarted)
            return;
        if (!Start(quiet))
            return;
        var played = Math.Max(0, time - Delay);
        var last = Duration == 0 ? 0 : (int)Math.Min(played / Duration, (loops < 0 ? int.MaxValue : loops) - 1);
        while (round < last)
            if (!Show(1, quiet) || !EndRound(quiet))
                return;
        round = last;
        if (!Show(Duration == 0 ? 1 : (float)Math.Min(1, played / Duration - last), quiet) || time < end)
            return;
        // Stopped before the callbacks, which may start it again.
        IsRunning = false;
        if (quiet)
            return;
        Guard.Run(looped);
        Guard.Run(completed);
        if (!IsRunning && Sequence is null)
            Leave();
    }

    /// <summary>Lets a sequence drive the tween from now on.</summary>
    internal void Join(Sequence sequence)
    {
        Sequence = sequence;
        if (loops < 0)
            loops = 1;
    }

    /// <summary>Lets it run again when its sequence goes back, unless it was killed.</summary>
    internal void Reopen() => IsRunning = !IsKilled;

    /// <summary>Back to the state before the beginning, without callbacks.</summary>
    internal void Reset()
    {
        time = 0;
        round = 0;
        isStarted = false;
        Reopen();
        if (!hasBegun || Target is Living { IsGone: true })
            return;
        try
        {
            ApplyStart();
        }
        catch (Exception failure)
        {
            Log.Exception(failure);
        }
    }

    /// <summary>Called when the tween has ended in any way.</summary>
    internal virtual void Leave() => Guard.Run(killed);

    /// <summary>Begins to run, now or once more.</summary>
    protected void Enlist()
    {
        IsRunning = true;
        IsKilled = false;
        madeInFrame = Clock.FrameCount;
        madeInStep = Clock.StepCount;
        if (Sequence is null)
            Tweens.Add(this);
    }

    /// <summary>Notes the starting values before the first change.</summary>
    protected virtual void Begin() { }

    /// <summary>Shows a share of the way; <paramref name="quiet"/> suppresses the callbacks of inner tweens.</summary>
    protected abstract void Apply(float share, bool quiet);

    protected virtual void ApplyStart() => Apply(Eased(0), true);

    /// <summary>Notes the starting values now, before the delay is over, and shows them.</summary>
    protected void BeginNow()
    {
        EnsureBegun();
        Apply(Eased(0), true);
    }

    private bool Start(bool quiet)
    {
        if (isStarted)
            return true;
        isStarted = true;
        try
        {
            EnsureBegun();
        }
        catch (Exception failure)
        {
            return Fail(failure);
        }
        if (!quiet)
            Guard.Run(started);
        return IsRunning;
    }

    private void EnsureBegun()
    {
        if (hasBegun)
            return;
        hasBegun = true;
        Begin();
    }

    private bool EndRound(bool quiet)
    {
        round++;
        if (!returns)
            ApplyRoundStart();
        if (!quiet)
            Guard.Run(looped);
        return IsRunning;
    }

    /// <summary>For tweens that keep state: sets it back before the next round.</summary>
    private protected virtual void ApplyRoundStart() { }

    private bool Show(float share, bool quiet)
    {
        try
        {
            share = Eased(returns && round % 2 == 1 ? 1 - share : share);
            Apply(share, quiet);
        }
        catch (Exception failure)
        {
            return Fail(failure);
        }
        if (!quiet)
            Guard.Run(stepped, share);
        return IsRunning;
    }

    private float Eased(float share) => ownEase is null ? Easing.At(ease, share) : ownEase(share);

    // What fails once would fail in every frame.
    private bool Fail(Exception failure)
    {
        Log.Exception(failure);
        Kill();
        return false;
    }
}
