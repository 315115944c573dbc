/// <summary>A joystick on the screen. Arrow keys and WASD work as well.</summary>
public class Joystick : Component
{
    private Vector2 _pushed;

    /// <summary>The knob.</summary>
    public RectLayout? handle;

    /// <summary>The knob's maximum distance from the centre, in canvas units.</summary>
    public float range = 90;

    public float Horizontal => _pushed.x != 0 ? _pushed.x : Keys(Key.Right, Key.D) - Keys(Key.Left, Key.A);

    public float Vertical => _pushed.y != 0 ? _pushed.y : Keys(Key.Up, Key.W) - Keys(Key.Down, Key.S);

    /// <summary>Moves the knob towards the pointer.</summary>
    public virtual void OnPointerDown(Vector2 position)
    {
        if (Owner.GetAbove<Canvas>()?.ToLocal(Owner.Rect!, position) is not { } place)
            return;
        _pushed = place / range;
        if (_pushed.Length > 1)
            _pushed = _pushed.Normalized;
        if (Alive(handle))
            handle.AnchoredPosition = _pushed * range;
    }

    public virtual void OnPointerUp()
    {
        _pushed = default;
        if (Alive(handle))
            handle.AnchoredPosition = default;
    }

    private static int Keys(Key one, Key other) => !PointerEvents.IsTyping && (Input.KeyHeld(one) || Input.KeyHeld(other)) ? 1 : 0;
}
