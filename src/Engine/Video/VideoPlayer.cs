namespace Engine;

/// <summary>Plays a film into a texture of its own, in real time. A sound source beside it plays the film's sound.</summary>
public sealed class VideoPlayer : Component
{
    private VideoClip? clip;
    private byte[] free = [];
    private byte[] next = [];
    private Task? unpacking;
    private int unpacked;
    private int shown;
    private double time;
    private bool isPreparing;

    /// <summary>Raised when the first picture is there, a frame after <see cref="Prepare"/>.</summary>
    public event Action? Prepared;

    /// <summary>Raised at the end of each round, and when the film can't be shown any further.</summary>
    public event Action? Ended;

    /// <summary>The film; a change stops the old one.</summary>
    public VideoClip? Clip
    {
        get => clip;
        set
        {
            if (value == clip)
                return;
            Stop();
            Finish();
            clip = value;
            Picture?.Unload();
            Picture = null;
            if (value is null)
                return;
            Picture = new(value.Width, value.Height, name: value.Name);
            (free, next) = (new byte[value.Width * value.Height * 4], new byte[value.Width * value.Height * 4]);
        }
    }

    public bool Loops { get; set; }

    /// <summary>What the film shows now; none without a film.</summary>
    public Texture? Picture { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Seconds since the round began.</summary>
    public float Time => (float)time;

    /// <summary>Goes back to the first picture and makes it ready.</summary>
    public void Prepare()
    {
        if (clip is null)
            return;
        Stop();
        isPreparing = true;
        UnpackAhead(0);
    }

    /// <summary>Plays on from where the film stands.</summary>
    public void Play()
    {
        if (clip is null || IsPlaying)
            return;
        IsPlaying = true;
        if (clip.Sound is null || Owner.Get<AudioSource>() is not { } source)
            return;
        source.Clip = clip.Sound;
        source.Loops = Loops;
        source.Play();
    }

    public void Pause()
    {
        IsPlaying = false;
        Owner.Get<AudioSource>()?.Pause();
    }

    /// <summary>Stops and goes back to the beginning, without raising <see cref="Ended"/>.</summary>
    public void Stop()
    {
        IsPlaying = isPreparing = false;
        time = 0;
        shown = -1;
        Owner.Get<AudioSource>()?.Stop();
    }

    protected internal override void OnFrame()
    {
        if (isPreparing)
        {
            isPreparing = false;
            if (Show(0))
                Guard.Run(Prepared);
        }
        else if (IsPlaying)
            Advance(Clock.RealDelta);
    }

    protected internal override void OnDestroyed() => Clip = null;

    private void Advance(double seconds)
    {
        time += seconds;
        var rounds = (int)(time / clip!.Length);
        if (rounds > 0 && !Loops)
        {
            IsPlaying = false;
            time = clip.Length;
            if (Show(clip.FrameCount - 1))
                Guard.Run(Ended);
            return;
        }
        time -= rounds * (double)clip.Length;
        if (Show(Math.Min((int)(time * clip.Rate), clip.FrameCount - 1)) && rounds > 0)
            Guard.Run(Ended);
    }

    private bool Show(int frame)
    {
        if (frame == shown)
            return true;
        try
        {
            if (unpacked != frame || unpacking is null)
                UnpackAhead(frame);
            unpacking!.GetAwaiter().GetResult();
        }
        catch (InvalidDataException failure)
        {
            Log.Error(failure.Message);
            Stop();
            Guard.Run(Ended);
            return false;
        }
        shown = frame;
        Picture!.Change(next);
        // The picture before has left its pixels by now.
        (free, next) = (next, free);
        UnpackAhead((frame + 1) % clip!.FrameCount);
        return true;
    }

    private void UnpackAhead(int frame)
    {
        Finish();
        var (film, pixels) = (clip!, next);
        unpacked = frame;
        unpacking = Task.Run(() => film.Unpack(frame, pixels));
    }

    // Two unpackings at once would write into the same pixels.
    private void Finish()
    {
        if (unpacking is not null)
            Task.WaitAny(unpacking);
        unpacking = null;
    }
}
