/// <summary>Lets the player drag the camera horizontally.</summary>
public class TouchCamera : Component
{
    private const float UnitsOfPixel = 0.01f;

    public Camera? touchCamera;
    public bool canDrag;

    /// <summary>A drag may also start on buttons and panels.</summary>
    public bool ignoreUI;

    public float speed = 1;

    /// <summary>The limits of the camera's local x position.</summary>
    public float _leftx;
    public float _rightx;

    public bool isDrag { get; private set; }

    private float _lastPointerX;

    /// <summary>Centres the camera.</summary>
    public void InitPos() => MoveTo(0);

    protected override void OnStarted() => InitPos();

    protected override void OnFrame()
    {
        if (!Alive(touchCamera) || !canDrag)
            return;
        if (Input.ButtonReleased())
            isDrag = false;
        if (Input.ButtonPressed() && Input.ButtonHeld() && !isDrag && (ignoreUI || !PointerEvents.IsOverCanvas))
        {
            isDrag = true;
            _lastPointerX = Input.Pointer.x;
        }
        if (!isDrag)
            return;
        var moved = Input.Pointer.x - _lastPointerX;
        _lastPointerX = Input.Pointer.x;
        MoveTo(Math.Clamp(touchCamera.Owner.LocalPosition.x - speed * moved * UnitsOfPixel, MathF.Min(_leftx, _rightx), MathF.Max(_leftx, _rightx)));
    }

    private void MoveTo(float x)
    {
        if (Alive(touchCamera))
            touchCamera.Owner.LocalPosition = touchCamera.Owner.LocalPosition with { x = x };
    }
}
