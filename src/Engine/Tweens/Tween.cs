namespace Engine;

/// <summary>Animates something over time. It starts automatically, and ends silently when its target is destroyed.</summary>
public abstract partial class Tween : IWaitable
{
    private protected const float Shortest = 1e-4f;

    private double _time;
    private int _madeInFrame;
    private long _madeInStep;
    private bool _isStarted;
    private bool _isPaused;

    internal Tween(object? target, float seconds)
    {
        Target = target;
        Duration = seconds < Shortest ? 0 : seconds;
    }

    public object? Target { get; private set; }

    /// <summary>The length in seconds, without the delay.</summary>
    public float Duration { get; protected set; }

    /// <summary>Whether it has neither ended nor been killed; true while it is paused, and false in its own completion callback.</summary>
    public bool IsRunning { get; private set; }

    public bool IsDone => !IsRunning;

    /// <summary>The sequence that drives it, or none.</summary>
    internal Sequence? Sequence { get; set; }

    internal bool IsListed { get; set; }

    /// <summary>Whether it was killed, or its target destroyed.</summary>
    internal bool IsKilled { get; private set; }

    /// <summary>The length in seconds with the delay.</summary>
    internal double Length => (double)Delay + Duration;

    public void Pause() => _isPaused = true;

    public void Play() => _isPaused = false;

    /// <summary>Jumps to the end and calls the completion callback.</summary>
    public void Complete()
    {
        if (IsRunning)
            GoTo(Length);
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
        if (_isPaused || (inSteps ? _madeInStep == Clock.StepCount : _madeInFrame == Clock.FrameCount))
            return;
        GoTo(_time + seconds);
    }

    /// <summary>Goes on to a moment, counted from the start of the delay, and runs the callbacks of everything in between.</summary>
    internal void GoTo(double moment)
    {
        if (Target is Living { IsGone: true })
        {
            IsRunning = false;
            IsKilled = true;
            return;
        }
        _time = Math.Clamp(moment, 0, Length);
        if (_time < Delay)
            return;
        try
        {
            if (!_isStarted)
            {
                _isStarted = true;
                Begin();
                Guard.Run(_started);
            }
            if (IsRunning)
                Apply(Easing.At(_ease, Duration == 0 ? 1 : (float)((_time - Delay) / Duration)));
        }
        catch (Exception failure)
        {
            // The same error would occur in every frame.
            Log.Exception(failure);
            Kill();
        }
        if (!IsRunning || _time < Length)
            return;
        // Set before the callback, which may fill a sequence again.
        IsRunning = false;
        Guard.Run(_completed);
        if (!IsRunning && Sequence is null)
            Leave();
    }

    /// <summary>Called when the tween has ended in any way.</summary>
    internal virtual void Leave() => Guard.Run(_killed);

    /// <summary>Starts it from the beginning.</summary>
    protected void Enlist()
    {
        _time = 0;
        _isStarted = false;
        IsRunning = true;
        IsKilled = false;
        _madeInFrame = Clock.FrameCount;
        _madeInStep = Clock.StepCount;
        if (Sequence is null)
            Tweens.Add(this);
    }

    /// <summary>Reads the start values before the first change.</summary>
    protected virtual void Begin() { }

    /// <summary>Applies the eased progress.</summary>
    protected abstract void Apply(float share);
}
