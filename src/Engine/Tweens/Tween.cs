namespace Engine;

/// <summary>Animates something over time. It starts automatically, and ends silently when its target is destroyed.</summary>
public abstract partial class Tween : IWaitable
{
    private const float Shortest = 1e-4f;

    private double _time;
    private int _currentLoop;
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

    /// <summary>The length of one loop in seconds, without the delay.</summary>
    public float Duration { get; protected set; }

    public bool IsPaused { get; private set; }

    /// <summary>Whether it has neither ended nor been killed; true while it is paused, and false in its own completion callback.</summary>
    public bool IsRunning { get; private set; }

    public bool IsDone => !IsRunning;

    /// <summary>The sequence that drives it, or none.</summary>
    internal Sequence? Sequence { get; private set; }

    internal bool IsListed { get; set; }

    /// <summary>Whether it was killed; a sequence that restarts skips it.</summary>
    internal bool IsKilled { get; private set; }

    /// <summary>The total length in seconds: the delay and all loops.</summary>
    internal double Length => Delay + (Duration == 0 ? 0 : _loops < 0 ? double.PositiveInfinity : (double)Duration * _loops);

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Resets the target to its start values, and pauses.</summary>
    public void Rewind()
    {
        Reset();
        Enlist();
        IsPaused = true;
    }

    /// <summary>Restarts it, even after its end.</summary>
    public void Restart()
    {
        Rewind();
        IsPaused = false;
    }

    /// <summary>Jumps to the end and calls the completion callback. An endless tween jumps to the end of its current loop.</summary>
    public void Complete()
    {
        if (!IsRunning)
            return;
        var rounds = _loops;
        if (_loops < 0)
            _loops = _currentLoop + 1;
        GoTo(Length);
        _loops = rounds;
    }

    /// <summary>Ends it where it is, or after jumping to the end if requested.</summary>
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

    /// <summary>Advances the tween, except in the frame or step in which it was created.</summary>
    internal void Advance(float seconds, bool inSteps)
    {
        if (IsPaused || (inSteps ? _madeInStep == Clock.StepCount : _madeInFrame == Clock.FrameCount))
            return;
        GoTo(_time + seconds);
    }

    /// <summary>Jumps to a moment, counted from the start of the delay, and runs the callbacks of everything in between.</summary>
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
        while (_currentLoop < last)
            if (!Show(1, quiet) || !EndRound(quiet))
                return;
        _currentLoop = last;
        if (!Show(Duration == 0 ? 1 : (float)Math.Min(1, played / Duration - last), quiet) || _time < end)
            return;
        // Set before the callbacks, which may restart it.
        IsRunning = false;
        if (quiet)
            return;
        Guard.Run(_looped);
        Guard.Run(_completed);
        if (!IsRunning && Sequence is null)
            Leave();
    }

    /// <summary>Puts the tween under the control of a sequence.</summary>
    internal void Join(Sequence sequence)
    {
        Sequence = sequence;
        if (_loops < 0)
            _loops = 1;
    }

    /// <summary>Lets it run again when its sequence is rewound, unless it was killed.</summary>
    internal void Reopen() => IsRunning = !IsKilled;

    /// <summary>Resets it to its initial state, without callbacks.</summary>
    internal void Reset()
    {
        _time = 0;
        _currentLoop = 0;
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

    /// <summary>Starts or restarts it.</summary>
    protected void Enlist()
    {
        IsRunning = true;
        IsKilled = false;
        _madeInFrame = Clock.FrameCount;
        _madeInStep = Clock.StepCount;
        if (Sequence is null)
            Tweens.Add(this);
    }

    /// <summary>Reads the start values before the first change.</summary>
    protected virtual void Begin() { }

    /// <summary>Applies the eased progress; <paramref name="quiet"/> suppresses the callbacks of nested tweens.</summary>
    protected abstract void Apply(float share, bool quiet);

    protected virtual void ApplyStart() => Apply(Eased(0), true);

    /// <summary>Reads and applies the start values now, before the delay is over.</summary>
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
        _currentLoop++;
        if (!_returns)
            ApplyRoundStart();
        if (!quiet)
            Guard.Run(_looped);
        return IsRunning;
    }

    /// <summary>Resets tweens that have a state of their own before the next loop.</summary>
    private protected virtual void ApplyRoundStart() { }

    private bool Show(float share, bool quiet)
    {
        try
        {
            share = Eased(_returns && _currentLoop % 2 == 1 ? 1 - share : share);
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

    private float Eased(float share) => _easeFunction is null ? Easing.At(_ease, share) : _easeFunction(share);

    // Ends the tween, since the same error would occur in every frame.
    private bool Fail(Exception failure)
    {
        Log.Exception(failure);
        Kill();
        return false;
    }
}
