/// <summary>Plays films over the screen.</summary>
public class VideoManager : ManagerBase
{
    /// <summary>Nothing can be played yet: the film is over at once.</summary>
    public void Play(string path, Action? callBack = null, bool isLoop = false, bool isStopBGM = false, int fadeInFrame = 0, int fadeOutFrame = 0, int duration = 0, int pauseFrame = 0, int pauseStartFrame = 0, int layer = 0, float yOffset = 0) =>
        callBack?.Invoke();
}
