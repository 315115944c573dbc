namespace Plume;

/// <summary>Plays films with a third-party player, which draws into the image itself. The game doesn't include one.</summary>
public class UIMiddlewareVideo(UIVideo baseUIVideo, RawImage? rawImage, MovieController videoPlayer, bool isPauseBGM) : FilmPlayer(baseUIVideo, rawImage, isPauseBGM)
{
    private readonly MovieController _videoPlayer = videoPlayer;

    public override void Init()
    {
        base.Init();
        _videoPlayer.PlayEnded += OnEnded;
    }

    public override void Clear()
    {
        _videoPlayer.PlayEnded -= OnEnded;
        base.Clear();
    }

    public override void PlayAgain() => _videoPlayer.Play();

    public override void Pause() => _videoPlayer.Pause(true);

    public override void Stop() => _videoPlayer.Stop();

    public override void ReleaseRes()
    {
        Stop();
        base.ReleaseRes();
    }

    public override bool IsVideo(string url) => _baseUIVideo.Find<Asset>(url) is not null;

    protected override bool Load(string path) => _videoPlayer.SetMovie(_baseUIVideo.Find<Asset>(path));

    protected override void Start(Action? prepareCallBack)
    {
        _videoPlayer.Loops = _isLoop;
        _videoPlayer.Play();
        if (_isPause)
            _videoPlayer.Pause(true);
    }

    protected override void Resume(bool isPause)
    {
        if (isPause)
            _videoPlayer.Pause(false);
        else
            _videoPlayer.Play();
    }

    private void OnEnded()
    {
        if (!_isLoop)
            VideoOver(true);
    }
}
