namespace Engine;

/// <summary>Plays one clip at a time from its object.</summary>
public sealed class AudioSource : Component
{
    private Voice? _voice;
    private AudioClip? _clip;
    private float _volume = 1;
    private float _pitch = 1;
    private float _pan;
    private bool _loops;
    private bool _isMuted;
    private float _startAt;
    private float _fadeOut;

    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;
            Stop();
            _clip = value;
        }
    }

    /// <summary>The mixer that contains the source's group; templates set both.</summary>
    public AudioMixer? Mixer { get; set; }

    public string GroupName { get; set; } = "";

    public AudioGroup? Group => Mixer?.Groups.GetValueOrDefault(GroupName);

    /// <summary>0 to 1.</summary>
    public float Volume { get => _volume; set => ApplyChange(_volume = value); }

    /// <summary>The level of the clip in dB, applied on top of <see cref="Volume"/>.</summary>
    public float Decibels { get; set; }

    /// <summary>The speed; 2 is an octave up.</summary>
    public float Pitch { get => _pitch; set => ApplyChange(_pitch = value); }

    /// <summary>−1 left to 1 right.</summary>
    public float Pan { get => _pan; set => ApplyChange(_pan = value); }

    public bool Loops { get => _loops; set => ApplyChange(_loops = value); }

    public bool IsMuted { get => _isMuted; set => ApplyChange(_isMuted = value); }

    /// <summary>The duration of the fade-in in seconds.</summary>
    public float FadeIn { get; set; }

    /// <summary>The duration of the fade-out in seconds; the source can already play the next sound meanwhile.</summary>
    public float FadeOut { get => _fadeOut; set => ApplyChange(_fadeOut = value); }

    public bool PlaysOnEnable { get; set; }

    /// <summary>When too many sounds play, the one with the highest number stops.</summary>
    public int Priority { get; set; } = 80;

    /// <summary>0 for a sound of the user interface, 1 for one at the object's position.</summary>
    public float SpatialBlend { get; set; }

    public bool IsPlaying => _voice is { IsDone: false, IsPaused: false };

    /// <summary>The play position in seconds.</summary>
    public float Time
    {
        get => _voice?.Time ?? _startAt;
        set
        {
            _startAt = Math.Max(0, value);
            _voice?.Seek(_startAt);
        }
    }

    /// <summary>Starts the clip from <see cref="Time"/>, or resumes a paused one. A hidden source stays silent.</summary>
    public void Play()
    {
        if (_voice is { IsDone: false, IsPaused: true })
        {
            _voice.IsPaused = false;
            return;
        }
        _voice?.Stop();
        _voice = IsActiveAndEnabled && Alive(_clip) ? AudioOutput.Play(_clip, Priority, _startAt, Apply) : null;
        _startAt = 0;
    }

    public void Pause()
    {
        if (_voice is not null)
            _voice.IsPaused = true;
    }

    public void Stop()
    {
        _voice?.Stop();
        _voice = null;
        _startAt = 0;
    }

    /// <summary>Fills in the current frequency spectrum, from low to high.</summary>
    public void Spectrum(Span<float> values)
    {
        if (_voice is null)
            values.Clear();
        else
            AudioSpectrum.Measure(_voice.Heard, values);
    }

    protected internal override void OnFrame()
    {
        if (SpatialBlend > 0 && IsPlaying)
            Apply(_voice!);
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected internal override void OnDisabled() => Stop();

    private void ApplyChange<T>(T _)
    {
        if (_voice is not null)
            Apply(_voice);
    }

    private void Apply(Voice target)
    {
        target.Gain = _isMuted ? 0 : Math.Clamp(_volume, 0, 1) * AudioGroup.FromDecibels(Decibels);
        target.Pitch = Math.Clamp(Math.Abs(_pitch), 0.05f, 4);
        target.Pan = Math.Clamp(_pan + Side() * SpatialBlend, -1, 1);
        target.Loops = _loops;
        target.Group = Group;
        target.FadeIn = FadeIn;
        target.FadeOut = FadeOut;
    }

    // A sound at the edge of the screen is panned half way to that side.
    private float Side()
    {
        if (SpatialBlend <= 0 || Camera.Main is not { } camera)
            return 0;
        return Math.Clamp(camera.WorldToScreen(Owner.Position).x / Screen.Width * 2 - 1, -1, 1) / 2;
    }
}
