using Plume;

/// <summary>Plays one film at a time in full screen. It can pause the game meanwhile, and end the film after a given time.</summary>
public class VideoManager : ManagerBase
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const string VideoPath = "UI/Guidance/videoImage";

    private VideoClip? _videoClip;
    private string _currentClipPath = "";
    private Action? _callBack;
    private SceneObject? _film;
    private UIVideo? _uiVideo;
    private bool _isVideoPlayerPlaying;

    /// <summary>Fixed steps since the film began.</summary>
    private int _currentFrame;

    private int _fadeIn;
    private int _fadeOut;
    private int _duration;
    private int _durationTotal;
    private int _pauseStartFrame;
    private int _pauseFrame;
    private int _pauseFrameTotal;

    public override void InitParams()
    {
        base.InitParams();
        _isVideoPlayerPlaying = false;
        _currentClipPath = "";
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void Clear()
    {
        base.Clear();
        BreakOff();
        Resources?.UnloadRes(VideoPath, true, VideoPath);
    }

    /// <summary>Plays a film. The callback runs at its end, or immediately if it is missing. A film without a duration can be skipped.</summary>
    /// <param name="fadeInFrame">Steps of the fade-in; <paramref name="fadeOutFrame"/> has those of the fade-out.</param>
    /// <param name="duration">Steps between the two fades; below 1 the film plays to its end.</param>
    /// <param name="pauseFrame">Steps for which the game is paused, after the first <paramref name="pauseStartFrame"/> ones.</param>
    public void Play(string path, Action? callBack = null, bool isLoop = false, bool isStopBGM = true, int fadeInFrame = -1, int fadeOutFrame = -1, int duration = -1, int pauseFrame = -1, int pauseStartFrame = -1, string layer = "", float yOffset = 0)
    {
        // The callback of a film that is replaced runs at the end of this one.
        _callBack += ScriptGuard.Wrap(callBack, $"The film '{path}' fails at its end");
        _isVideoPlayerPlaying = false;
        Remove();
        Release();
        (_fadeIn, _fadeOut, _duration, _pauseFrame, _pauseStartFrame) = (fadeInFrame, fadeOutFrame, duration, pauseFrame, pauseStartFrame);
        _durationTotal = fadeInFrame + duration + fadeOutFrame;
        _pauseFrameTotal = pauseStartFrame + pauseFrame;
        _currentClipPath = path;
        _videoClip = Resources?.GetRes<VideoClip>(path);
        if (_videoClip is not null && PlayVideo(path))
            return;
        Log.Error($"VideoManager::无法播放视频：{path}");
        AfterStop();
    }

    /// <summary>Ends the film early; its callback still runs.</summary>
    public void Stop()
    {
        if (_isVideoPlayerPlaying && Alive(_uiVideo))
            _uiVideo.VideoOver();
    }

    /// <summary>Ends the film without its callback.</summary>
    internal void BreakOff()
    {
        _callBack = null;
        Stop();
        Remove();
        Release();
    }

    private bool PlayVideo(string path)
    {
        _film = Resources!.GetRes<Template>(VideoPath)?.Instantiate(World.Find("Canvas"));
        _uiVideo = _film?.Get<UIVideo>();
        if (_uiVideo is null)
            return false;
        _uiVideo.isSkip = _duration < 1;
        if (_film!.GetBelow<Button>(includeInactive: true) is { } skip)
            skip.Clicked += Stop;
        if (_fadeIn >= 1)
            Group(_film).Alpha = 0;
        _uiVideo.Play(path, false, false, true, AfterStop, false, VideoPrepared);
        return true;
    }

    private void VideoPrepared()
    {
        _currentFrame = 0;
        _isVideoPlayerPlaying = true;
        if (_fadeIn >= 1)
            Fade(_film!, 1, _fadeIn);
    }

    private void Update()
    {
        if (!_isVideoPlayerPlaying)
            return;
        if (_duration >= 1 && _currentFrame >= _durationTotal)
        {
            Stop();
            return;
        }
        if (_duration >= 1 && _fadeOut >= 1 && _currentFrame == _durationTotal - _fadeOut)
            Fade(_film!, 0, _fadeOut);
        if (_pauseFrame >= 1)
            OEF.Instance.sysPause.Set(_film!, _currentFrame > _pauseStartFrame && _currentFrame <= _pauseFrameTotal);
        _currentFrame++;
    }

    // The callback may play the next film.
    private void AfterStop()
    {
        _isVideoPlayerPlaying = false;
        if (_duration < 1 && _fadeOut >= 1 && Alive(_film))
            LetGo(_film);
        else
            Remove();
        var callback = _callBack;
        _callBack = null;
        callback?.Invoke();
    }

    // The last frame fades out while the caller already continues, but late: the next screen takes a moment to cover the one behind the film.
    private void LetGo(SceneObject film)
    {
        _film = null;
        _uiVideo = null;
        OEF.Instance.sysPause.Set(film, false);
        film.SetActive(true);
        Group(film).CatchesPointer = false;
        Fade(film, 0, _fadeOut).SetEase(Ease.InExpo).OnKill(film.Destroy);
    }

    private static Tween Fade(SceneObject film, float alpha, int frames) => Tweens.Fade(Group(film), alpha, frames * Clock.Step);

    private static CanvasGroup Group(SceneObject film) => film.GetOrAdd<CanvasGroup>();

    private void Remove()
    {
        if (Alive(_film))
        {
            // Until it is destroyed, at the end of the frame, it would still report its start or end.
            _uiVideo?.ReleaseRes();
            _film.Destroy();
        }
        _film = null;
        _uiVideo = null;
    }

    private void Release()
    {
        if (_currentClipPath != "")
            Resources?.UnloadRes(_currentClipPath, false, _currentClipPath);
        _videoClip = null;
        _currentClipPath = "";
    }
}
