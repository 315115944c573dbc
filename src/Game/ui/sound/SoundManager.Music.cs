public partial class SoundManager
{
    private const double SecondsRemembered = 60;

    /// <summary>Holds the music's template until another piece takes its place.</summary>
    private static readonly GCKeyStruct BgmKey = new("#BGM", true);

    private readonly Dictionary<string, (float Time, double LeftAt)> _places = [];
    private Bgm? _bgm;
    private AudioSource? _bgmSource;
    private string _currentBGMPath = "";
    private BookMusic? _bookMusic;
    private AudioSource? _bookMusicSource;

    /// <summary>The record of the music that plays, or -1.</summary>
    public int MusicId => _bgm?.ca.id ?? -1;

    /// <summary>Pauses the music, or lets it go on where it was.</summary>
    public void PauseBGM(bool isPause)
    {
        if (!CBus.Instance.IsDestroying)
            _bgm?.Pause(isPause);
    }

    /// <summary>Makes a piece for the handbook; none when it plays already.</summary>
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

    /// <summary>A piece takes the place of the one before, which fades at the new one's pace.</summary>
    internal void RegBgm(Bgm music, string path)
    {
        if (Alive(_bgmSource) && Resources?.GetRes<Template>(path, BgmKey)?.Root.Get<AudioSource>() is { } next)
            _bgmSource.FadeOut = next.FadeOut;
        if (Alive(_bgmSource) && _bgm is not null)
            _places[_currentBGMPath] = (_bgmSource.Time, Clock.RealNow);
        _bgm?.Stop();
        _bgm = music;
        music.audioSource = GetBgmSource(path);
    }

    /// <summary>The source of the music with another piece on it. One that was left less than a minute ago goes on where it was.</summary>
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
