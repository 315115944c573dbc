/// <summary>Plays a sound when the pointer enters a control.</summary>
public abstract class HoverSound : Component
{
    private ControlState _last;

    protected override void OnCreated()
    {
        if (Owner.Get<Control>() is not { } control)
            return;
        control.StateChanged += OnState;
        Follow(control);
    }

    /// <summary>Subscribes to the control's other events.</summary>
    protected abstract void Follow(Control control);

    protected abstract void PlayHover();

    private void OnState(ControlState state)
    {
        if (state == ControlState.Hovered && _last == ControlState.Normal)
            PlayHover();
        _last = state;
    }
}
