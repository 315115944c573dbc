namespace Plume;

/// <summary>A button that also reports long presses, enter and exit, and ignores clicks that follow too quickly.</summary>
public class ButtonExtension : Button
{
    private bool _isHandled;
    private bool _pressed;
    private double _pressedTime;
    private bool _move;
    private double _clickTimeRecord = double.NegativeInfinity;

    public float LongPressDuration = 0.9f;

    /// <summary>The minimum time between two clicks in seconds; with 0 each of them counts.</summary>
    public float clickIntervalTime;

    public event Action? onLongPress;
    public event Action? onMoveEnter;
    public event Action? onMoveExit;

    // Only a click needs a button that can be used: otherwise one that is disabled under the pointer would miss the release and the exit.
    public override void OnPointer(PointerKind kind, PointerState pointer)
    {
        base.OnPointer(kind, pointer);
        switch (kind)
        {
            case PointerKind.Enter:
                _move = true;
                onMoveEnter?.Invoke();
                break;
            case PointerKind.Exit:
                _pressed = false;
                if (_move)
                    onMoveExit?.Invoke();
                _move = false;
                break;
            case PointerKind.Down:
                _isHandled = false;
                _pressed = true;
                _pressedTime = Clock.RealNow;
                break;
            case PointerKind.Up:
                _pressed = false;
                break;
        }
    }

    private bool IsTooSoon => clickIntervalTime > 0 && Clock.RealBefore - _clickTimeRecord < clickIntervalTime;

    protected override void Use(PointerKind kind, PointerState pointer)
    {
        if (kind != PointerKind.Click)
            return;
        // The release that ends a long press is no click.
        if (!_isHandled && !IsTooSoon)
        {
            _clickTimeRecord = Clock.RealNow;
            base.Use(kind, pointer);
        }
        _isHandled = false;
    }

    protected override void OnFixedStep()
    {
        if (!_pressed || Clock.RealNow - _pressedTime < LongPressDuration)
            return;
        _isHandled = true;
        _pressed = false;
        onLongPress?.Invoke();
    }
}
