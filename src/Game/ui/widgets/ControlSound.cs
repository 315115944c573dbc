namespace Plume;

/// <summary>Lets a control be heard when the pointer comes to it, and when it is switched.</summary>
public class ControlSound : Component
{
    /// <summary>Records of the sound factory, or -1.</summary>
    public int hoverSoundId = -1;
    public int toggleSoundId = -1;

    private ControlState last;

    protected override void OnCreated()
    {
        if (Owner.Get<Control>() is not { } control)
            return;
        control.StateChanged += OnState;
        if (control is Toggle toggle)
            toggle.Changed += _ => Play(toggleSoundId);
    }

    private void OnState(ControlState state)
    {
        if (state == ControlState.Hovered && last == ControlState.Normal)
            Play(hoverSoundId);
        last = state;
    }

    private static void Play(int id)
    {
        if (id > 0)
            Partner.ManagerOrNone<SoundManager>()?.PlayUISound(UIBgmConfigCA.UISoundType.Null, id);
    }
}
