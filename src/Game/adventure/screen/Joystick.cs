/// <summary>A stick on the screen; how far its knob is pushed says where to go. Arrow keys and WASD push it too.</summary>
public class Joystick : Component
{
    private Vector2 pushed;

    /// <summary>The knob.</summary>
    public RectLayout? handle;

    /// <summary>How far the knob goes, in units of the canvas.</summary>
    public float range = 90;

    public float Horizontal => pushed.x != 0 ? pushed.x : Keys(Key.Right, Key.D) - Keys(Key.Left, Key.A);

    public float Vertical => pushed.y != 0 ? pushed.y : Keys(Key.Up, Key.W) - Keys(Key.Down, Key.S);

    /// <summary>The pointer holds the stick at a place on the screen.</summary>
    public virtual void OnPointerDown(Vector2 position)
    {
        if (Owner.GetAbove<Canvas>()?.ToLocal(Owner.Rect!, position) is not { } place)
            return;
        pushed = place / range;
        if (pushed.Length > 1)
            pushed = pushed.Normalized;
        if (Alive(handle))
            handle.AnchoredPosition = pushed * range;
    }

    public virtual void OnPointerUp()
    {
        pushed = default;
        if (Alive(handle))
            handle.AnchoredPosition = default;
    }

    private static int Keys(Key one, Key other) => Input.KeyHeld(one) || Input.KeyHeld(other) ? 1 : 0;
}
