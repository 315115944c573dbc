namespace Plume;

/// <summary>A player of films for a video widget.</summary>
public interface IUIVideoPlayer
{
    void Init();

    void Clear();

    /// <summary>Shows the last film again after the widget was hidden.</summary>
    void OnEnable(bool isNotRelease);

    /// <summary>Whether paused music goes on when a film ends by itself.</summary>
    void SetIsContinueBGM(bool isContinueBGM);

    void Play(string path, bool isNotRelease, bool isLoop, bool isPause, bool isStopBGM, Action? completeCallBack, bool isActiveAfterPrepared, Action? prepareCallBack);

    void PlayAgain();

    void Pause();

    void Stop();

    /// <summary>Ends the film as if it were over.</summary>
    void VideoOver(bool isContinueBGM);

    void ReleaseRes();

    /// <summary>Whether there is a film at a path.</summary>
    bool IsVideo(string url);

    void SetImgActive(bool isActive);
}
