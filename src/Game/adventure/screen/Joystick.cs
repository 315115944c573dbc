/// <summary>A stick on the screen; how far its knob is pushed says where to go. Arrow keys and WASD push it too.</summary>
public class Joystick : Component
{
    private Vector2 _pushed;

    /// <summary>The knob.</summary>
    public RectLayout? handle;

    /// <summary>How far the knob goes, in units of the canvas.</summary>
    public float range = 90;

    public float Horizontal => _pushed.x != 0 ? _pushed.x : Keys(Key.Right, Key.D) - Keys(Key.Left, Key.A);

    public float Vertical => _pushed.y != 0 ? _pushed.y : Keys(Key.Up, Key.W) - Keys(Key.Down, Key.S);

    /// <summary>The pointer holds the stick at a place on the screen.</summary>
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

    private static int Keys(Key one, Key other) => Input.KeyHeld(one) || Input.KeyHeld(other) ? 1 : 0;
}
