namespace Engine;

/// <summary>Changes something over a stretch of time. It starts by itself, and ends silently when its target is gone.</summary>
public abstract partial class Tween : IWaitable
{
    private const float Shortest = 1e-4f;

    private double _time;
    private int _round;
    private int _madeInFrame;
    private long _madeInStep;
    private bool _hasBegun;
    private bool _isStarted;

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
    internal double Length => Delay + (Duration == 0 ? 0 : _loops < 0 ? double.PositiveInfinity : (double)Duration * _loops);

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
        var rounds = _loops;
        if (_loops < 0)
            _loops = _round + 1;
        GoTo(Length);
        _loops = rounds;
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
        if (IsPaused || (inSteps ? _madeInStep == Clock.StepCount : _madeInFrame == Clock.FrameCount))
            return;
        GoTo(_time + seconds);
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
        _time = Math.Clamp(moment, 0, end);
        if (_time < Delay && !_isStarted)
            return;
        if (!Start(quiet))
            return;
        var played = Math.Max(0, _time - Delay);
        var last = Duration == 0 ? 0 : (int)Math.Min(played / Duration, (_loops < 0 ? int.MaxValue : _loops) - 1);
        while (_round < last)
            if (!Show(1, quiet) || !EndRound(quiet))
                return;
        _round = last;
        if (!Show(Duration == 0 ? 1 : (float)Math.Min(1, played / Duration - last), quiet) || _time < end)
            return;
        // Stopped before the callbacks, which may start it again.
        IsRunning = false;
        if (quiet)
            return;
        Guard.Run(_looped);
        Guard.Run(_completed);
        if (!IsRunning && Sequence is null)
            Leave();
    }

    /// <summary>Lets a sequence drive the tween from now on.</summary>
    internal void Join(Sequence sequence)
    {
        Sequence = sequence;
        if (_loops < 0)
            _loops = 1;
    }

    /// <summary>Lets it run again when its sequence goes back, unless it was killed.</summary>
    internal void Reopen() => IsRunning = !IsKilled;

    /// <summary>Back to the state before the beginning, without callbacks.</summary>
    internal void Reset()
    {
        _time = 0;
        _round = 0;
        _isStarted = false;
        Reopen();
        if (!_hasBegun || Target is Living { IsGone: true })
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
    internal virtual void Leave() => Guard.Run(_killed);

    /// <summary>Begins to run, now or once more.</summary>
    protected void Enlist()
    {
        IsRunning = true;
        IsKilled = false;
        _madeInFrame = Clock.FrameCount;
        _madeInStep = Clock.StepCount;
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
        if (_isStarted)
            return true;
        _isStarted = true;
        try
        {
            EnsureBegun();
        }
        catch (Exception failure)
        {
            return Fail(failure);
        }
        if (!quiet)
            Guard.Run(_started);
        return IsRunning;
    }

    private void EnsureBegun()
    {
        if (_hasBegun)
            return;
        _hasBegun = true;
        Begin();
    }

    private bool EndRound(bool quiet)
    {
        _round++;
        if (!_returns)
            ApplyRoundStart();
        if (!quiet)
            Guard.Run(_looped);
        return IsRunning;
    }

    /// <summary>For tweens that keep state: sets it back before the next round.</summary>
    private protected virtual void ApplyRoundStart() { }

    private bool Show(float share, bool quiet)
    {
        try
        {
            share = Eased(_returns && _round % 2 == 1 ? 1 - share : share);
            Apply(share, quiet);
        }
        catch (Exception failure)
        {
            return Fail(failure);
        }
        if (!quiet)
            Guard.Run(_stepped, share);
        return IsRunning;
    }

    private float Eased(float share) => _ownEase is null ? Easing.At(_ease, share) : _ownEase(share);

    // What fails once would fail in every frame.
    private bool Fail(Exception failure)
    {
        Log.Exception(failure);
        Kill();
        return false;
    }
}
