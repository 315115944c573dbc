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

    private int currentFrame;
    private bool isPlaying;
    private Sound? sound;

    protected override void OnEnabled() => isPlaying = false;

    protected override void OnFrame()
    {
        if (soundID != -1 && !isPlaying && ++currentFrame >= delayFrame)
            Begin();
    }

    private void Begin()
    {
        isPlaying = true;
        sound = Partner.ManagerOrNone<SoundManager>()?.CreateSound(soundID, "");
        if (sound is null)
            return;
        if (sound.ca.Is3D)
            sound.PlaceAt(Owner);
        // The sound goes back to its factory when it ends, and may then be somebody else's.
        var loops = sound.ca.loop;
        sound.SetEndCallBack(() => AfterSound(loops));
        sound.Play();
        if (loops)
            sound?.SetIsLoop(true);
    }

    protected override void OnDisabled()
    {
        currentFrame = 0;
        isPlaying = false;
        if (stopSound)
            sound?.Stop();
    }

    private void AfterSound(bool loops)
    {
        sound = null;
        if (IsStopAndCloseNode && !loops)
            Owner.SetActive(false);
    }
}
