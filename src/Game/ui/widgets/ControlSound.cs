namespace Plume;

/// <summary>Plays a sound when the pointer enters a control, and when a toggle changes.</summary>
public class ControlSound : HoverSound
{
    /// <summary>Records of the sound factory, or -1.</summary>
    public int hoverSoundId = -1;
    public int toggleSoundId = -1;

    protected override void Follow(Control control)
    {
        if (control is Toggle toggle)
            toggle.Changed += _ => Play(toggleSoundId);
    }

    protected override void PlayHover() => Play(hoverSoundId);

    private static void Play(int id)
    {
        if (id > 0)
            Partner.ManagerOrNone<SoundManager>()?.PlayUISound(UIBgmConfigCA.UISoundType.Null, id);
    }
}
