/// <summary>A joystick that moves to wherever the left half of the screen is pressed.</summary>
public class FixedJoystick : Joystick
{
    public Vector3 startPos;

    /// <summary>The position of the pointer that holds it.</summary>
    public Vector2 curData;

    public bool isTouchDown;

    protected override void OnCreated() => startPos = Owner.LocalPosition;

    protected override void OnFrame()
    {
        if (Input.ButtonPressed() && Input.ButtonHeld() && Input.Pointer.x < Screen.Width / 2)
        {
            MoveTo(Input.Pointer);
            isTouchDown = true;
        }
        else if (Input.ButtonReleased())
        {
            Owner.LocalPosition = startPos;
            OnPointerUp();
            isTouchDown = false;
        }
        if (!isTouchDown)
            return;
        curData = Input.Pointer;
        OnPointerDown(curData);
    }

    private void MoveTo(Vector2 pointer)
    {
        if (Owner.GetAbove<Canvas>()?.ToLocal(Owner.Rect!, pointer) is { } place)
            Owner.Position = Owner.ToWorldPoint(place);
    }
}
