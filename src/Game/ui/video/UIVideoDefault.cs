namespace Plume;

/// <summary>Plays films with the engine's own player.</summary>
public class UIVideoDefault(UIVideo baseUIVideo, RawImage? rawImage, VideoPlayer? videoPlayer, bool isPauseBGM) : FilmPlayer(baseUIVideo, rawImage, isPauseBGM)
{
    private readonly VideoPlayer? _videoPlayer = videoPlayer;

    /// <summary>The template's own picture, which shows while there is no film.</summary>
    private readonly Texture? _still = rawImage?.Texture;

    private Action? _prepareCallBack;

    public override void Init()
    {
        base.Init();
        if (_videoPlayer is null)
            return;
        _videoPlayer.Prepared += OnPrepared;
        _videoPlayer.Ended += OnEnded;
    }

    public override void Clear()
    {
        if (_videoPlayer is not null)
        {
            _videoPlayer.Prepared -= OnPrepared;
            _videoPlayer.Ended -= OnEnded;
        }
        _prepareCallBack = null;
        base.Clear();
    }

    public override void PlayAgain() => _videoPlayer?.Play();

    public override void Pause() => _videoPlayer?.Pause();

    public override void Stop() => _videoPlayer?.Stop();

    public override void VideoOver(bool isContinueBGM)
    {
        Stop();
        base.VideoOver(isContinueBGM);
    }

    public override bool IsVideo(string url) => _baseUIVideo.Find<VideoClip>(url) is not null;

    protected override bool Load(string path)
    {
        if (_videoPlayer is null)
            return false;
        _videoPlayer.Clip = _baseUIVideo.Find<VideoClip>(path);
        if (Alive(_rawImage))
            _rawImage.Texture = _videoPlayer.Picture ?? _still;
        return _videoPlayer.Clip is not null;
    }

    protected override void Start(Action? prepareCallBack)
    {
        _prepareCallBack = prepareCallBack;
        _videoPlayer!.Loops = _isLoop;
        _videoPlayer.Prepare();
    }

    protected override void Resume(bool isPause) => PlayAgain();

    private void OnPrepared()
    {
        if (!_isPause)
            _videoPlayer!.Play();
        SetImgActive(true);
        _prepareCallBack?.Invoke();
    }

    private void OnEnded()
    {
        if (!_isLoop || !_videoPlayer!.IsPlaying)
            VideoOver(_isContinueBGM);
    }
}
