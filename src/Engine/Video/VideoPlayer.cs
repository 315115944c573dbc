namespace Engine;

/// <summary>Plays a video into a texture, in real time. An audio source on the same object plays its sound.</summary>
public sealed class VideoPlayer : Component
{
    private VideoClip? _clip;
    private byte[] _free = [];
    private byte[] _next = [];
    private Task? _unpacking;
    private int _unpacked;
    private int _shown;
    private double _time;
    private bool _isPreparing;

    /// <summary>Raised when the first frame is available, one frame after <see cref="Prepare"/>.</summary>
    public event Action? Prepared;

    /// <summary>Raised at the end of each loop, and when the video can't be decoded any further.</summary>
    public event Action? Ended;

    /// <summary>The video; changing it stops the previous one.</summary>
    public VideoClip? Clip
    {
        get => _clip;
        set
        {
            if (value == _clip)
                return;
            Stop();
            Finish();
            _clip = value;
            Picture?.Unload();
            Picture = null;
            if (value is null)
                return;
            Picture = new(value.Width, value.Height, name: value.Name);
            (_free, _next) = (new byte[value.Width * value.Height * 4], new byte[value.Width * value.Height * 4]);
        }
    }

    public bool Loops { get; set; }

    /// <summary>The current frame; none without a video.</summary>
    public Texture? Picture { get; private set; }

    public bool IsPlaying { get; private set; }

    /// <summary>The playback position in seconds.</summary>
    public float Time => (float)_time;

    /// <summary>Returns to the start and decodes the first frame.</summary>
    public void Prepare()
    {
        if (_clip is null)
            return;
        Stop();
        _isPreparing = true;
        UnpackAhead(0);
    }

    /// <summary>Starts or resumes the video.</summary>
    public void Play()
    {
        if (_clip is null || IsPlaying)
            return;
        IsPlaying = true;
        if (_clip.Sound is null || Owner.Get<AudioSource>() is not { } source)
            return;
        source.Clip = _clip.Sound;
        source.Loops = Loops;
        source.Play();
    }

    public void Pause()
    {
        IsPlaying = false;
        Owner.Get<AudioSource>()?.Pause();
    }

    /// <summary>Stops and returns to the start, without raising <see cref="Ended"/>.</summary>
    public void Stop()
    {
        IsPlaying = _isPreparing = false;
        _time = 0;
        _shown = -1;
        Owner.Get<AudioSource>()?.Stop();
    }

    protected internal override void OnFrame()
    {
        if (_isPreparing)
        {
            _isPreparing = false;
            if (Show(0))
                Guard.Run(Prepared);
        }
        else if (IsPlaying)
            Advance(Clock.RealDelta);
    }

    protected internal override void OnDestroyed() => Clip = null;

    private void Advance(double seconds)
    {
        _time += seconds;
        var rounds = (int)(_time / _clip!.Length);
        if (rounds > 0 && !Loops)
        {
            IsPlaying = false;
            _time = _clip.Length;
            if (Show(_clip.FrameCount - 1))
                Guard.Run(Ended);
            return;
        }
        _time -= rounds * (double)_clip.Length;
        if (Show(Math.Min((int)(_time * _clip.Rate), _clip.FrameCount - 1)) && rounds > 0)
            Guard.Run(Ended);
    }

    private bool Show(int frame)
    {
        if (frame == _shown)
            return true;
        try
        {
            if (_unpacked != frame || _unpacking is null)
                UnpackAhead(frame);
            _unpacking!.GetAwaiter().GetResult();
        }
        catch (InvalidDataException failure)
        {
            Log.Error(failure.Message);
            Stop();
            Guard.Run(Ended);
            return false;
        }
        _shown = frame;
        Picture!.Change(_next);
        // The previous frame has been uploaded by now, so its buffer can be reused.
        (_free, _next) = (_next, _free);
        UnpackAhead((frame + 1) % _clip!.FrameCount);
        return true;
    }

    private void UnpackAhead(int frame)
    {
        Finish();
        var (film, pixels) = (_clip!, _next);
        _unpacked = frame;
        _unpacking = Task.Run(() => film.Unpack(frame, pixels));
    }

    // Two decodings at once would write into the same buffer.
    private void Finish()
    {
        if (_unpacking is not null)
            Task.WaitAny(_unpacking);
        _unpacking = null;
    }
}
