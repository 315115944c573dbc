public partial class SoundManager
{
    private const double SecondsRemembered = 60;

    /// <summary>Keeps the music's template loaded until another piece replaces it.</summary>
    private static readonly GCKeyStruct BgmKey = new("#BGM", true);

    private readonly Dictionary<string, (float Time, double LeftAt)> _places = [];
    private Bgm? _bgm;
    private AudioSource? _bgmSource;
    private string _currentBGMPath = "";
    private BookMusic? _bookMusic;
    private AudioSource? _bookMusicSource;

    /// <summary>The id of the present music's record, or -1.</summary>
    public int MusicId => _bgm?.ca.id ?? -1;

    internal Bgm? Music => _bgm;

    /// <summary>Pauses or resumes the music.</summary>
    public void PauseBGM(bool isPause)
    {
        if (!CBus.Instance.IsDestroying)
            _bgm?.Pause(isPause);
    }

    /// <summary>Creates a piece of music for the handbook; null if it is already playing.</summary>
    public BookMusic? CreateBM(int id)
    {
        if (id <= 0 || Find(id) is not BookMusicCA || SoundRecords!.Produce(id) is not BookMusic music)
            return null;
        if (_bookMusic?.ca.id != id)
            return music;
        music.Stop();
        return null;
    }

    public void RegBM(BookMusic music)
    {
        if (music == _bookMusic)
            return;
        if (!Alive(_bookMusicSource) && Resources?.GetRes<Template>(music.ca.resUrl, this) is { } template)
        {
            _bookMusicSource = MakeSource(template);
            if (_bookMusicSource is not null)
                TakeSettings(template, _bookMusicSource);
        }
        _bookMusic?.Stop();
        _bookMusic = music;
        music.audioSource = _bookMusicSource;
    }

    public void UnregBM(BookMusic music)
    {
        if (_bookMusic == music)
            _bookMusic = null;
    }

    /// <summary>Replaces the present music, which fades out as fast as the new template says. If both are the same piece, it continues.</summary>
    internal void RegBgm(Bgm music, string path)
    {
        if (path == _currentBGMPath && _bgm is { IsFading: false } present)
        {
            present.audioSource = null;
            present.Stop();
            _bgm = music;
            music.audioSource = _bgmSource;
            return;
        }
        if (Alive(_bgmSource) && Resources?.GetRes<Template>(path, BgmKey)?.Root.Get<AudioSource>() is { } next)
            _bgmSource.FadeOut = next.FadeOut;
        if (Alive(_bgmSource) && _bgm is not null)
            _places[_currentBGMPath] = (_bgmSource.Time, Clock.RealNow);
        // A fade would go on to silence the new music, which gets the same source.
        _bgm?.delayDuration = 0;
        _bgm?.Stop();
        _bgm = music;
        music.audioSource = GetBgmSource(path);
    }

    /// <summary>Puts another piece on the music's source. A looping piece that was replaced less than a minute ago continues where it was.</summary>
    internal AudioSource? GetBgmSource(string path)
    {
        if (path == "")
            return _bgmSource;
        if (path != _currentBGMPath)
            ReleaseBgm();
        _currentBGMPath = path;
        if (Resources?.GetRes<Template>(path, BgmKey) is not { } template)
            return null;
        if (!Alive(_bgmSource))
            _bgmSource = MakeSource(template);
        if (_bgmSource is null)
            return null;
        TakeSettings(template, _bgmSource);
        _bgmSource.Time = _bgmSource.Loops && _places.TryGetValue(path, out var left) && Clock.RealNow - left.LeftAt < SecondsRemembered ? left.Time : 0;
        return _bgmSource;
    }

    private void UnregBgm(Bgm music)
    {
        if (_bgm == music)
            _bgm = null;
    }

    private void ReleaseBgm()
    {
        if (_currentBGMPath != "")
            Resources?.UnloadRes(_currentBGMPath, true, BgmKey);
        _currentBGMPath = "";
    }

    private void ClearMusic()
    {
        _bgm?.Stop();
        _bgm = null;
        ReleaseBgm();
        _bookMusic?.Stop();
        _bookMusic = null;
    }
}
