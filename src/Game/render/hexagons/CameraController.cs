namespace GenWorld;

/// <summary>A free camera: W, A, S and D move it, the wheel brings it nearer, the right button turns it.</summary>
public class CameraController : Component
{
    private float currentZoom = 1;
    private float targetZoom = 1;
    private float yaw;
    private Vector3 turnSpeed;
    private Vector3 angle;
    private Vector3 pos;

    public float panSpeed = 5;
    public float movementLerpTime = 1;
    public bool invert;
    public float mouseSensitivity = 1;
    public float rotationSmoothTime = 1;
    public bool invertRotation;
    public float minZoom = 0.4f;
    public float maxZoom = 1;
    public float scrollSpeed = 5;
    public float smooth = 20;

    protected override void OnStarted() => (pos, yaw, angle) = (Owner.Position, Owner.EulerAngles.y, new(0, Owner.EulerAngles.y, 0));

    protected override void OnFrame()
    {
        currentZoom += (targetZoom - currentZoom) * Math.Min(1, Clock.Delta * smooth);
        targetZoom = Math.Clamp(targetZoom - Math.Sign(Input.Wheel) * Clock.Delta * scrollSpeed, minZoom, maxZoom);
        Owner.LocalScale = Vector3.One * currentZoom;

        var way = Direction(Key.W, Owner.Forward) - Direction(Key.S, Owner.Forward) + Direction(Key.D, Owner.Right) - Direction(Key.A, Owner.Right);
        pos += way * ((invert ? -1 : 1) * panSpeed * panSpeed * Clock.Delta * currentZoom / maxZoom);
        Owner.Position += (pos - Owner.Position) * Math.Clamp(movementLerpTime, 0, 1);

        if (Input.ButtonHeld(1))
            yaw += Input.PointerDelta.x * mouseSensitivity * (invertRotation ? -1 : 1);
        angle = Damping.Step(angle, new(0, yaw, 0), ref turnSpeed, rotationSmoothTime, float.MaxValue, Clock.Delta);
        Owner.EulerAngles = angle;
    }

    private static Vector3 Direction(Key key, Vector3 way) => Input.KeyHeld(key) ? way : Vector3.Zero;
}
