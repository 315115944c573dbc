namespace Plume;

/// <summary>The player behind a video widget.</summary>
public interface IUIVideoPlayer
{
    void Init();

    void Clear();

    /// <summary>Plays the last film again when the widget is shown again.</summary>
    void OnEnable(bool isNotRelease);

    /// <summary>Whether paused music resumes when a film ends by itself.</summary>
    void SetIsContinueBGM(bool isContinueBGM);

    void Play(string path, bool isNotRelease, bool isLoop, bool isPause, bool isStopBGM, Action? completeCallBack, bool isActiveAfterPrepared, Action? prepareCallBack);

    void PlayAgain();

    void Pause();

    void Stop();

    /// <summary>Ends the film early; its callback still runs.</summary>
    void VideoOver(bool isContinueBGM);

    void ReleaseRes();

    /// <summary>Whether there is a film at a path.</summary>
    bool IsVideo(string url);

    void SetImgActive(bool isActive);
}
