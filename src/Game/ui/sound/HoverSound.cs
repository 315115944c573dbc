/// <summary>Lets a control be heard when the pointer comes to it.</summary>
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

    /// <summary>Listens to what else the control does.</summary>
    protected abstract void Follow(Control control);

    protected abstract void PlayHover();

    private void OnState(ControlState state)
    {
        if (state == ControlState.Hovered && _last == ControlState.Normal)
            PlayHover();
        _last = state;
    }
}
