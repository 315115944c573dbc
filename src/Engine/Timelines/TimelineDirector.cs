namespace Engine;

/// <summary>Plays the clips below its object by one clock: a short staged scene.</summary>
public sealed class TimelineDirector : Component
{
    private readonly List<TimelineClip> clips = [];
    private Template? source;
    private SceneObject? made;
    private double time;

    /// <summary>A template whose clips play instead of those below the object; their targets lie below the director all the same.</summary>
    public Template? Source
    {
        get => source;
        set
        {
            Stop();
            source = value;
            made?.DestroyNow();
            made = null;
            clips.Clear();
        }
    }

    /// <summary>Begins again at the end; otherwise it stops there.</summary>
    public bool IsLoop { get; set; }

    /// <summary>Begins whenever its object becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Multiplies all time that passes.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds until the last clip ends.</summary>
    public float Duration
    {
        get
        {
            Collect();
            return clips.Count == 0 ? 0 : clips.Max(static clip => clip.To);
        }
    }

    /// <summary>Seconds since the start.</summary>
    public float Time { get => (float)time; set => time = value; }

    /// <summary>Whether it has begun and neither ended nor been stopped; true also while it pauses.</summary>
    public bool IsStarted { get; private set; }

    public bool IsPaused { get; private set; }

    /// <summary>Begins at <see cref="Time"/>, or goes on after a pause.</summary>
    public void Play()
    {
        IsPaused = false;
        if (IsStarted)
            return;
        clips.Clear();
        IsStarted = true;
        Show();
    }

    public void Pause() => IsPaused = true;

    /// <summary>Ends every clip and goes back to the start.</summary>
    public void Stop()
    {
        IsStarted = IsPaused = false;
        time = 0;
        EndClips();
    }

    /// <summary>Passes time by hand, beside what the frames bring.</summary>
    public void Advance(float seconds)
    {
        if (!IsStarted || IsPaused)
            return;
        time += (double)seconds * Speed;
        var duration = Duration;
        if (time < duration)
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
        time %= duration;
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
        if (clips.Count > 0)
            return;
        if (made is null && Alive(source))
            made = source.Instantiate(Owner);
        clips.AddRange((made ?? Owner).GetAllBelow<TimelineClip>(includeInactive: true));
    }

    private void Show()
    {
        Collect();
        // By index: a clip may stop the director.
        for (var index = 0; index < clips.Count && IsStarted; index++)
            clips[index].Show(Owner, time);
    }

    private void EndClips()
    {
        for (var index = 0; index < clips.Count; index++)
            clips[index].End();
    }
}
