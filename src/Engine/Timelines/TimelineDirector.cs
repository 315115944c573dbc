namespace Engine;

/// <summary>Plays the clips below its object on a common timeline, for cutscenes.</summary>
public sealed class TimelineDirector : Component
{
    private readonly List<TimelineClip> _clips = [];
    private Template? _source;
    private SceneObject? _made;
    private double _time;

    /// <summary>A template whose clips are played instead of those below the object. The paths of their targets are still relative to the director.</summary>
    public Template? Source
    {
        get => _source;
        set
        {
            Stop();
            _source = value;
            _made?.DestroyNow();
            _made = null;
            _clips.Clear();
        }
    }

    /// <summary>Whether it restarts at the end; otherwise it stops there.</summary>
    public bool IsLoop { get; set; }

    /// <summary>Begins whenever its object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>The playback speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The end of the last clip, in seconds.</summary>
    public float Duration
    {
        get
        {
            Collect();
            return _clips.Count == 0 ? 0 : _clips.Max(static clip => clip.To);
        }
    }

    /// <summary>Seconds since the start.</summary>
    public float Time { get => (float)_time; set => _time = value; }

    /// <summary>Whether it has started, and has neither ended nor been stopped.</summary>
    public bool IsStarted { get; private set; }

    /// <summary>Starts at <see cref="Time"/>.</summary>
    public void Play()
    {
        if (IsStarted)
            return;
        _clips.Clear();
        IsStarted = true;
        Show();
    }

    /// <summary>Ends every clip and goes back to the start.</summary>
    public void Stop()
    {
        IsStarted = false;
        _time = 0;
        EndClips();
    }

    /// <summary>Advances the timeline, in addition to the automatic update in each frame.</summary>
    public void Advance(float seconds)
    {
        if (!IsStarted)
            return;
        _time += (double)seconds * Speed;
        var duration = Duration;
        if (_time < duration)
        {
            Show();
            return;
        }
        if (!IsLoop || duration <= 0)
        {
            Stop();
            return;
        }
        EndClips();
        _time %= duration;
        Show();
    }

    protected internal override void OnEnabled()
    {
        if (PlaysAtOnce)
            Play();
    }

    protected internal override void OnFrame() => Advance(Clock.Delta);

    protected internal override void OnDisabled() => Stop();

    private void Collect()
    {
        if (_clips.Count > 0)
            return;
        if (_made is null && Alive(_source))
            _made = _source.Instantiate(Owner);
        _clips.AddRange((_made ?? Owner).GetAllBelow<TimelineClip>(includeInactive: true));
    }

    private void Show()
    {
        Collect();
        // By index: a clip may stop the director.
        for (var index = 0; index < _clips.Count && IsStarted; index++)
            _clips[index].Show(Owner, _time);
    }

    private void EndClips()
    {
        for (var index = 0; index < _clips.Count; index++)
            _clips[index].End();
    }
}
