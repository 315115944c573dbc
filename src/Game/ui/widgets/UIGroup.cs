namespace Plume;

/// <summary>Groups widgets ("Group"), and can play a sound when it is shown.</summary>
public class UIGroup : UIBase
{
    /// <summary>A record of the sound factory, or -1.</summary>
    public int soundID = -1;

    /// <summary>The delay of the sound in frames.</summary>
    public int delayFrame;

    /// <summary>The sound ends when the group is hidden.</summary>
    public bool stopSound;

    /// <summary>The group hides when the sound has ended.</summary>
    public bool IsStopAndCloseNode;

    private int _currentFrame;
    private bool _isPlaying;
    private Held<Sound> _sound;

    protected override void OnEnabled() => _isPlaying = false;

    protected override void OnFrame()
    {
        if (soundID != -1 && !_isPlaying && ++_currentFrame >= delayFrame)
            Begin();
    }

    private void Begin()
    {
        _isPlaying = true;
        if (Partner.ManagerOrNone<SoundManager>()?.CreateSound(soundID, "") is not { } sound)
            return;
        _sound = new(sound);
        if (sound.ca.Is3D)
            sound.PlaceAt(Owner);
        var loops = sound.ca.loop;
        sound.SetEndCallBack(() => AfterSound(loops));
        sound.Play();
        if (loops)
            _sound.Product?.SetIsLoop(true);
    }

    protected override void OnDisabled()
    {
        _currentFrame = 0;
        _isPlaying = false;
        // The end of this sound must not hide the group when it is shown again.
        _sound.Product?.SetEndCallBack(null);
        if (stopSound)
            _sound.Product?.Stop();
    }

    private void AfterSound(bool loops)
    {
        _sound = default;
        if (IsStopAndCloseNode && !loops)
            Owner.SetActive(false);
    }
}
