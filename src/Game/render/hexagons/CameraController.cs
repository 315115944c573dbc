namespace GenWorld;

/// <summary>A free camera: W, A, S and D move it, the wheel zooms, the right button rotates it.</summary>
public class CameraController : Component
{
    private float _currentZoom = 1;
    private float _targetZoom = 1;
    private float _yaw;
    private Vector3 _turnSpeed;
    private Vector3 _angle;
    private Vector3 _position;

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

    protected override void OnStarted() => (_position, _yaw, _angle) = (Owner.Position, Owner.EulerAngles.y, Owner.EulerAngles);

    protected override void OnFrame()
    {
        _currentZoom += (_targetZoom - _currentZoom) * Math.Min(1, Clock.Delta * smooth);
        _targetZoom = Math.Clamp(_targetZoom - Math.Sign(Input.Wheel) * Clock.Delta * scrollSpeed, minZoom, maxZoom);
        Owner.LocalScale = Vector3.One * _currentZoom;

        var direction = Direction(Key.W, Owner.Forward) - Direction(Key.S, Owner.Forward) + Direction(Key.D, Owner.Right) - Direction(Key.A, Owner.Right);
        _position += direction * ((invert ? -1 : 1) * panSpeed * panSpeed * Clock.Delta * _currentZoom / maxZoom);
        Owner.Position += (_position - Owner.Position) * Math.Clamp(movementLerpTime, 0, 1);

        if (Input.ButtonHeld(1))
            _yaw += Input.PointerDelta.x * mouseSensitivity * (invertRotation ? -1 : 1);
        _angle = Damping.Step(_angle, new(0, _yaw, 0), ref _turnSpeed, rotationSmoothTime, float.MaxValue, Clock.Delta);
        Owner.EulerAngles = _angle;
    }

    private static Vector3 Direction(Key key, Vector3 direction) => Input.KeyHeld(key) ? direction : Vector3.Zero;
}
