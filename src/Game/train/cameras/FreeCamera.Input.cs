// The mouse wheel replaces the pinch gesture.
public partial class FreeCamera
{
    private const float WheelSteps = 100;

    private bool _inputCaptured;

    protected override void OnEnabled()
    {
        if (enableInputCapture && !holdRightMouseCapture)
            CaptureInput();
    }

    protected override void OnDisabled() => ReleaseInput();

    protected override void OnFocusLost() => ReleaseInput();

    private void ReadInput()
    {
        if (!_inputCaptured && Input.ButtonPressed(holdRightMouseCapture ? 0 : 1))
            CaptureInput();
        if (Input.Wheel != 0 && _camera is not null && !PointerEvents.IsOverCanvas)
            _camera.FieldOfView = fieldOfView = Math.Clamp(fieldOfView - Input.Wheel * WheelSteps * zScale * 0.01f, minFieldOfView, maxFieldOfView);
        if (!_inputCaptured)
            return;
        if (holdRightMouseCapture ? Input.ButtonReleased() : Input.KeyPressed(Key.Escape))
            ReleaseInput();
        Look(Input.PointerDelta);
    }

    private void Look(Vector2 moved)
    {
        if (moved == Vector2.Zero || lookSpeed == 0)
            return;
        IsMoving = true;
        _yaw = (_yaw + Math.Clamp(moved.x * PerPixel, -rotSpeed, rotSpeed) * lookSpeed) % 360;
        _pitch = (_pitch - Math.Clamp(moved.y * PerPixel, -rotSpeed, rotSpeed) * lookSpeed) % 180;
        PlaceCamera();
        Roll();
    }

    private const float PerPixel = 0.05f;

    private void CaptureInput()
    {
        _inputCaptured = ignoreUI || !PointerEvents.IsOverCanvas;
        // When the press was on a button of a panel, the pointer is still needed.
        if (_inputCaptured && lockAndHideCursor)
            Input.IsPointerLocked = true;
    }

    private void ReleaseInput()
    {
        if (_inputCaptured && lockAndHideCursor)
            Input.IsPointerLocked = false;
        _inputCaptured = false;
    }
}
