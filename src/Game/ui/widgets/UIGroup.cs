namespace Plume;

/// <summary>Holds widgets together ("Group"), and may be heard when it is shown.</summary>
public class UIGroup : UIBase
{
    /// <summary>A record of the sound factory, or -1.</summary>
    public int soundID = -1;

    /// <summary>The frame after it was shown in which the sound begins.</summary>
    public int delayFrame;

    /// <summary>The sound ends when the group is hidden.</summary>
    public bool stopSound;

    /// <summary>The group hides when the sound has ended.</summary>
    public bool IsStopAndCloseNode;

    private int _currentFrame;
    private bool _isPlaying;
    private Sound? _sound;

    protected override void OnEnabled() => _isPlaying = false;

    protected override void OnFrame()
    {
        if (soundID != -1 && !_isPlaying && ++_currentFrame >= delayFrame)
            Begin();
    }

    private void Begin()
    {
        _isPlaying = true;
        _sound = Partner.ManagerOrNone<SoundManager>()?.CreateSound(soundID, "");
        if (_sound is null)
            return;
        if (_sound.ca.Is3D)
            _sound.PlaceAt(Owner);
        // The sound is recycled when it ends, and may then be in use elsewhere.
        var loops = _sound.ca.loop;
        _sound.SetEndCallBack(() => AfterSound(loops));
        _sound.Play();
        if (loops)
            _sound?.SetIsLoop(true);
    }

    protected override void OnDisabled()
    {
        _currentFrame = 0;
        _isPlaying = false;
        if (stopSound)
            _sound?.Stop();
    }

    private void AfterSound(bool loops)
    {
        _sound = null;
        if (IsStopAndCloseNode && !loops)
            Owner.SetActive(false);
    }
}
