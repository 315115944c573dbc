namespace Plume;

// A sound that starts some frames after it was requested.
public partial class UISkelAnimation
{
    /// <summary>A record of the sound factory, or -1.</summary>
    public int soundID = -1;

    public int delayFrame;

    private int _currentFrame;
    private bool _isSoundStart;

    public void SetSoundId(int soundCAId) => soundID = soundCAId;

    public void StartPlaySound()
    {
        if (soundID == -1)
            return;
        _isSoundStart = true;
        _currentFrame = 0;
    }

    protected override void OnFrame()
    {
        if (!_isSoundStart || soundID == -1 || ++_currentFrame < delayFrame)
            return;
        _isSoundStart = false;
        Partner.ManagerOrNone<SoundManager>()?.CreateSound(soundID, "")?.Play();
    }
}
