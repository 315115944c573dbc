/// <summary>Plays films behind the progress bar, one after the other, if the settings name some.</summary>
public partial class HotfixView
{
    private readonly List<VideoClip> _videoClipList = [];
    private readonly Dictionary<string, Bundle?> _films = [];
    private VideoPlayer? _player;
    private AudioSource? _sound;
    private Image? _musicPicture;
    private int _videoIndex = -1;

    private void StartFilms()
    {
        if (Owner.Find("Video") is not { } screen || HotfixController.Instance is not { } update)
            return;
        foreach (var path in update.configDic.GetValueOrDefault("VideoPath") ?? [])
            if (FindFilm(path) is { } clip)
                _videoClipList.Add(clip);
        screen.SetActive(_videoClipList.Count > 0);
        if (_videoClipList.Count == 0)
            return;
        (_player, _sound) = (screen.Get<VideoPlayer>()!, screen.Get<AudioSource>());
        _player.Loops = _videoClipList.Count == 1;
        _player.Ended += PlayNext;
        if (Owner.Find("Button_Music") is { } music)
        {
            music.SetActive(true);
            _musicPicture = music.Get<Image>();
            music.Get<Button>()!.Clicked += MuteVideo;
        }
        PlayNext();
    }

    protected override void OnDestroyed()
    {
        foreach (var films in _films.Values)
            films?.Unload();
    }

    // A film of an earlier update is taken from there, though all else on this screen comes from the installation.
    private VideoClip? FindFilm(string path)
    {
        var end = Math.Max(0, path.LastIndexOf('/'));
        var bundle = path[..end].ToLowerInvariant() + ".asset";
        foreach (var file in new[] { GameSetting.Instance.abPatchAddress + bundle, GameSetting.Instance.abAddressLocal + bundle })
        {
            // Both folders may have a bundle of this name, and only one could be open under it.
            if (!_films.TryGetValue(file, out var films))
                _films[file] = films = File.Exists(file) ? Bundle.ReadFile(file, bundle, HotfixSetting.Instance.bundleKey) : null;
            if (films?.Load<VideoClip>(path[(end + 1)..]) is { } clip)
                return clip;
        }
        return null;
    }

    private void PlayNext()
    {
        if (_player!.Loops && _player.IsPlaying)
            return;
        _videoIndex = (_videoIndex + 1) % _videoClipList.Count;
        _player.Clip = _videoClipList[_videoIndex];
        _player.Owner.Get<RawImage>()!.Texture = _player.Picture;
        _player.Play();
    }

    private void MuteVideo()
    {
        if (_sound is null)
            return;
        _sound.IsMuted = !_sound.IsMuted;
        if (_musicPicture is not null)
            _musicPicture.Sprite = HotfixController.Instance!.resManager!.GetRes<Sprite>("OriginPack/UI/Loading/" + (_sound.IsMuted ? "close" : "open"));
    }
}
