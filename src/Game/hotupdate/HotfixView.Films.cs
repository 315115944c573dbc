/// <summary>Behind the bar films may play, one after the other, if the settings name some.</summary>
public partial class HotfixView
{
    private readonly List<VideoClip> _videoClipList = [];
    private VideoPlayer? player;
    private AudioSource? sound;
    private Image? musicPicture;
    private int _videoIndex = -1;

    private void StartFilms()
    {
        if (Owner.Find("Video") is not { } screen || HotfixController.Instance is not { } update)
            return;
        foreach (var path in update.configDic.GetValueOrDefault("VideoPath") ?? [])
            if (update.resManager?.GetRes<VideoClip>(path) is { } clip)
                _videoClipList.Add(clip);
        screen.SetActive(_videoClipList.Count > 0);
        if (_videoClipList.Count == 0)
            return;
        (player, sound) = (screen.Get<VideoPlayer>()!, screen.Get<AudioSource>());
        player.Loops = _videoClipList.Count == 1;
        player.Ended += PlayNext;
        if (Owner.Find("Button_Music") is { } music)
        {
            music.SetActive(true);
            musicPicture = music.Get<Image>();
            music.Get<Button>()!.Clicked += MuteVideo;
        }
        PlayNext();
    }

    private void PlayNext()
    {
        if (player!.Loops && player.IsPlaying)
            return;
        _videoIndex = (_videoIndex + 1) % _videoClipList.Count;
        player.Clip = _videoClipList[_videoIndex];
        player.Owner.Get<RawImage>()!.Texture = player.Picture;
        player.Play();
    }

    private void MuteVideo()
    {
        if (sound is null)
            return;
        sound.IsMuted = !sound.IsMuted;
        if (musicPicture is not null)
            musicPicture.Sprite = HotfixController.Instance!.resManager!.GetRes<Sprite>("OriginPack/UI/Loading/" + (sound.IsMuted ? "close" : "open"));
    }
}
