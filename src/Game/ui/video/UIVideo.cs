namespace Plume;

/// <summary>Plays a film ("Video") in the image on or below its object.</summary>
public partial class UIVideo : UIBase
{
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();

    public string resPath = "";

    /// <summary>Whether the film restarts when the object is next enabled.</summary>
    public bool IsPlay;

    /// <summary>Keeps the film loaded when the panel releases its resources.</summary>
    public bool IsNotRelease;

    /// <summary>Pauses the music while a film plays.</summary>
    public bool isPauseBGM;

    /// <summary>Shows the skip button.</summary>
    public bool isSkip;

    /// <summary>Scales the film to the width of the screen.</summary>
    public bool IsResize;

    /// <summary>Scales the film to the height of the screen.</summary>
    public bool IsResizeHeight;

    private IUIVideoPlayer? _videoPlayer;
    private VideoPlayer? _player;

    private RawImage? _rawImage;
    private Button? _skipButton;

    /// <summary>Plays a film. With <see cref="IsNotRelease"/>, the present film continues if it is requested again.</summary>
    /// <param name="isActiveAfterPrepared">Hides the image until the first frame is ready.</param>
    public void Play(string path, bool isLoop = false, bool isPause = false, bool isStopBGM = false, Action? completeCallBack = null, bool isActiveAfterPrepared = false, Action? prepareCallBack = null)
    {
        Init();
        _videoPlayer!.Play(InVoice(path), IsNotRelease, isLoop, isPause, isStopBGM, Guarded(completeCallBack), isActiveAfterPrepared, Guarded(prepareCallBack));
        Resize();
    }

    public bool IsVideo(string url)
    {
        Init();
        return _videoPlayer!.IsVideo(InVoice(url));
    }

    public void SetIsContinueBGM(bool isContinueBGM) => _videoPlayer?.SetIsContinueBGM(isContinueBGM);

    public void Stop() => _videoPlayer?.Stop();

    public void Pause() => _videoPlayer?.Pause();

    public void PlayAgain() => _videoPlayer?.PlayAgain();

    public void SetImgActive(bool isActive) => _videoPlayer?.SetImgActive(isActive);

    /// <summary>Ends the film early; its callback still runs.</summary>
    public void VideoOver(bool isContinueBGM = true) => _videoPlayer?.VideoOver(isContinueBGM);

    public RawImage? GetRawImg() => _rawImage;

    public override void LoadDefaultRes()
    {
        if (_videoPlayer is null)
            return;
        if (!IsNotRelease && resPath != "")
        {
            _videoPlayer.Play(resPath, false, true, false, isPauseBGM, null, false, null);
            Resize();
        }
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        base.ReleaseRes();
        Sounds?.Music?.PauseFor(this, false);
        if (IsNotRelease)
            return;
        _videoPlayer?.ReleaseRes();
        IsPlay = false;
    }

    public override void Clear()
    {
        OEF.Instance.Remove(this);
        _videoPlayer?.Clear();
        _stepsLeft = 0;
        _isFading = false;
        base.Clear();
        _videoPlayer = null;
        _player = null;
        _rawImage = null;
    }

    internal T? Find<T>(string path) where T : class => LoadWidgetRes<T>(path);

    protected override void InitPrivate()
    {
        _rawImage = Owner.GetBelow<RawImage>(includeInactive: true);
        _skipButton = Owner.GetBelow<Button>(includeInactive: true);
        _player = Owner.GetBelow<VideoPlayer>(includeInactive: true);
        _videoPlayer = new UIVideoDefault(this, _rawImage, _player, isPauseBGM);
        _videoPlayer.Init();
        _imageColor = _rawImage?.Color ?? Color.White;
        base.InitPrivate();
    }

    protected override void OnStarted() => _skipButton?.Owner.SetActive(isSkip);

    protected override void OnEnabled()
    {
        if (!IsPlay)
            return;
        _videoPlayer?.OnEnable(IsNotRelease);
        IsPlay = false;
    }

    // The window can change its shape while the film runs.
    protected override void OnFrame()
    {
        if (IsResize || IsResizeHeight)
            Resize();
    }

    private static string InVoice(string path) => Sounds?.InVoice(path) ?? path;

    private void Resize()
    {
        if (!Alive(_rawImage))
            return;
        var setting = GameSetting.Instance;
        var screen = new Vector2(setting.screenWidthCurrent, setting.screenHeightCurrent);
        var size = _player?.Clip is { } film ? new Vector2(film.Width, film.Height) : screen;
        var scale = IsResize ? screen.x / size.x : IsResizeHeight ? screen.y / size.y : 1;
        _rawImage.Rect.Size = size;
        _rawImage.Owner.LocalScale = new(scale, scale, 1);
    }
}
