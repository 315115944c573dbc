namespace Plume;

/// <summary>The base of the video players: handles the image, the music and the callback at the end.</summary>
public abstract class FilmPlayer(UIVideo baseUIVideo, RawImage? rawImage, bool isPauseBGM) : IUIVideoPlayer
{
    private static SoundManager? Sounds => Partner.ManagerOrNone<SoundManager>();

    protected readonly UIVideo _baseUIVideo = baseUIVideo;
    protected RawImage? _rawImage = rawImage;
    protected bool _isPause;
    protected bool _isLoop;
    protected bool _isContinueBGM = true;

    /// <summary>The path of the film that was requested last, or an empty string.</summary>
    protected string _currentClipPath = "";

    private Action? _completeCallBack;
    private bool _isPauseBGM = isPauseBGM;

    public virtual void Init()
    {
        _currentClipPath = "";
    }

    public virtual void Clear()
    {
        _rawImage = null;
        _completeCallBack = null;
        _isContinueBGM = true;
    }

    public void OnEnable(bool isNotRelease)
    {
        if (_currentClipPath != "")
            Play(_currentClipPath, isNotRelease, _isLoop, _isPause, _isPauseBGM, null, false, null);
    }

    public void SetIsContinueBGM(bool isContinueBGM) => _isContinueBGM = isContinueBGM;

    public void Play(string path, bool isNotRelease, bool isLoop, bool isPause, bool isStopBGM, Action? completeCallBack, bool isActiveAfterPrepared, Action? prepareCallBack)
    {
        if (isNotRelease && path == _currentClipPath)
        {
            // The last end has used up the previous callback.
            _completeCallBack = completeCallBack ?? _completeCallBack;
            Resume(isPause);
            if (isStopBGM)
                PauseMusic(true);
            return;
        }
        (_isPause, _isLoop, _completeCallBack) = (isPause, isLoop, completeCallBack);
        SetImgActive(!isActiveAfterPrepared);
        var isThere = Load(path);
        _currentClipPath = path;
        PauseMusic(isStopBGM && isThere);
        if (!isThere)
        {
            // A missing film never ends, so its callback would never run.
            VideoOver(_isContinueBGM);
            return;
        }
        Start(prepareCallBack);
    }

    public abstract void PlayAgain();

    public abstract void Pause();

    public abstract void Stop();

    public virtual void VideoOver(bool isContinueBGM)
    {
        if (Sounds is { Music: { } music } sounds && music.IsPausedFor(_baseUIVideo))
            sounds.PauseBGM(!isContinueBGM);
        _baseUIVideo.Owner.SetActive(false);
        var callback = _completeCallBack;
        _completeCallBack = null;
        callback?.Invoke();
    }

    public virtual void ReleaseRes()
    {
        Load("");
        _currentClipPath = "";
    }

    public abstract bool IsVideo(string url);

    public void SetImgActive(bool isActive)
    {
        if (Alive(_rawImage))
            _rawImage.Color = _rawImage.Color.WithAlpha(isActive ? 1 : 0);
    }

    private void PauseMusic(bool isPause)
    {
        _isPauseBGM = isPause;
        Sounds?.Music?.PauseFor(_baseUIVideo, isPause);
    }

    /// <summary>Loads a film, or unloads the present one if the path is empty. Returns whether a film is loaded.</summary>
    protected abstract bool Load(string path);

    protected abstract void Start(Action? prepareCallBack);

    /// <summary>Resumes the film that is already loaded.</summary>
    protected abstract void Resume(bool isPause);
}
