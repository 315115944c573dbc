namespace Engine;

/// <summary>Plays one clip at a time from its object.</summary>
public sealed class AudioSource : Component
{
    private Voice? voice;
    private AudioClip? clip;
    private float volume = 1;
    private float pitch = 1;
    private float pan;
    private bool loops;
    private bool isMuted;
    private float startAt;
    private float fadeOut;
    private AudioGroup? group;

    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>The mixer whose group the sound belongs to; templates name both.</summary>
    public AudioMixer? Mixer { get; set; }

    public string GroupName { get; set; } = "";

    public AudioGroup? Group
    {
        get => group ?? Mixer?.Groups.GetValueOrDefault(GroupName);
        set => Tell(group = value);
    }

    /// <summary>0 to 1.</summary>
    public float Volume { get => volume; set => Tell(volume = value); }

    /// <summary>The file's own level in dB, on top of <see cref="Volume"/>.</summary>
    public float Decibels { get; set; }

    /// <summary>The speed; 2 is an octave up.</summary>
    public float Pitch { get => pitch; set => Tell(pitch = value); }

    /// <summary>−1 left to 1 right.</summary>
    public float Pan { get => pan; set => Tell(pan = value); }

    public bool Loops { get => loops; set => Tell(loops = value); }

    public bool IsMuted { get => isMuted; set => Tell(isMuted = value); }

    /// <summary>Seconds in which a starting sound fades in.</summary>
    public float FadeIn { get; set; }

    /// <summary>Seconds in which a stopped sound fades out, while the source may already play the next one.</summary>
    public float FadeOut { get => fadeOut; set => Tell(fadeOut = value); }

    public bool PlaysOnEnable { get; set; }

    /// <summary>When too many sounds play, the one with the highest number stops.</summary>
    public int Priority { get; set; } = 80;

    /// <summary>0 for a sound of the screen, 1 for one that lies where its object is.</summary>
    public float SpatialBlend { get; set; }

    public bool IsPlaying => voice is { IsDone: false, IsPaused: false };

    /// <summary>The play position in seconds.</summary>
    public float Time
    {
        get => voice?.Time ?? startAt;
        set
        {
            startAt = Math.Max(0, value);
            voice?.Seek(startAt);
        }
    }

    /// <summary>Starts the clip from <see cref="Time"/>, or goes on with a paused one.</summary>
    public void Play()
    {
        if (voice is { IsDone: false, IsPaused: true })
        {
            voice.IsPaused = false;
            return;
        }
        voice?.Stop();
        voice = Alive(clip) ? AudioOutput.Play(clip, Priority, startAt, Apply) : null;
        startAt = 0;
    }

    public void Pause()
    {
        if (voice is not null)
            voice.IsPaused = true;
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
        startAt = 0;
    }

    /// <summary>Fills the strengths of the frequencies that sound now, from low to high.</summary>
    public void Spectrum(Span<float> values)
    {
        if (voice is null)
            values.Clear();
        else
            AudioSpectrum.Measure(voice.Heard, values);
    }

    protected internal override void OnFrame()
    {
        if (SpatialBlend > 0 && IsPlaying)
            Apply(voice!);
    }

    protected internal override void OnEnabled()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected internal override void OnDisabled() => Stop();

    private void Tell<T>(T _)
    {
        if (voice is not null)
            Apply(voice);
    }

    private void Apply(Voice target)
    {
        target.Gain = isMuted ? 0 : Math.Clamp(volume, 0, 1) * AudioGroup.FromDecibels(Decibels);
        target.Pitch = Math.Clamp(Math.Abs(pitch), 0.05f, 4);
        target.Pan = Math.Clamp(pan + Side() * SpatialBlend, -1, 1);
        target.Loops = loops;
        target.Group = Group;
        target.FadeIn = FadeIn;
        target.FadeOut = FadeOut;
    }

    // What happens at the edge of the picture is heard half way to that side.
    private float Side()
    {
        if (SpatialBlend <= 0 || Camera.Main is not { } camera)
            return 0;
        return Math.Clamp(camera.WorldToScreen(Owner.Position).x / Screen.Width * 2 - 1, -1, 1) / 2;
    }
}
