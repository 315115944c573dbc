/// <summary>Background music. Only one piece plays at a time, until another replaces it.</summary>
public class Bgm(BgmCA ca) : Sound(ca)
{
    private const float SecondsAfterIntro = 1.2f;

    /// <summary>Films that play without music, and the music itself if a script has paused it.</summary>
    private readonly Holders _pauses = new();

    private bool _isLooping;
    private bool _isIntro;

    public new BgmCA ca => (BgmCA)base.ca;

    public override void RecyclePrivate()
    {
        _isLooping = false;
        base.RecyclePrivate();
    }

    // The sound manager keeps the music's template loaded.
    public override void UnloadRes() { }

    public override void Play()
    {
        if (_isLooping)
        {
            Pause(false);
            return;
        }
        _isPause = false;
        _pauses.Clear();
        _isIntro = ca.introUrl != "";
        _soundManager!.RegBgm(this, _isIntro ? ca.introUrl : ca.resUrl);
        if (!Ready())
            return;
        _isLooping = true;
        if (!audioSource!.IsPlaying)
            audioSource.Play();
    }

    /// <summary>Pauses the music until it is resumed, or resumes it whatever has paused it.</summary>
    public override void Pause(bool isPause)
    {
        _pauses.Clear();
        PauseFor(this, isPause);
    }

    public override void Update()
    {
        if (_isPause && !_pauses.Any)
            base.Pause(false);
        var source = audioSource;
        if (_isPause || !Alive(source) || source.IsPlaying && (source.Loops || !Alive(source.Clip) || source.Time < source.Clip.Length))
            return;
        if (_isIntro && ca.resUrl != "")
        {
            _isIntro = false;
            audioSource = source = _soundManager!.GetBgmSource(ca.resUrl);
            if (source is null)
                return;
            source.FadeIn = SecondsAfterIntro;
        }
        else
            source.Time = 0;
        source.Play();
    }

    /// <summary>Pauses the music until the holder ends its pause or is destroyed.</summary>
    internal void PauseFor(object holder, bool isPause)
    {
        _pauses.Set(holder, isPause);
        base.Pause(_pauses.Any);
    }

    internal bool IsPausedFor(object holder) => _pauses.Has(holder);
}

/// <summary>The record of a piece of music; an intro plays once before it.</summary>
public class BgmCA : SoundCA
{
    [Path("开始素材地址", After = nameof(isBindAction))] public string introUrl = "";
}
