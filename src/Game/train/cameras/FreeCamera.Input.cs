// A mouse's wheel does here what two fingers do elsewhere.
public partial class FreeCamera
{
    private const float WheelSteps = 100;

    private bool m_inputCaptured;

    protected override void OnEnabled()
    {
        if (enableInputCapture && !holdRightMouseCapture)
            CaptureInput();
    }

    protected override void OnDisabled() => ReleaseInput();

    protected override void OnFocusLost() => ReleaseInput();

    private void ReadInput()
    {
        if (!m_inputCaptured && Input.ButtonPressed(holdRightMouseCapture ? 0 : 1))
            CaptureInput();
        if (Input.Wheel != 0 && m_camera is not null && !PointerEvents.IsOverCanvas)
            m_camera.FieldOfView = fieldOfView = Math.Clamp(fieldOfView - Input.Wheel * WheelSteps * zScale * 0.01f, minFieldOfView, maxFieldOfView);
        if (!m_inputCaptured)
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
        m_yaw = (m_yaw + Math.Clamp(moved.x * PerPixel, -rotSpeed, rotSpeed) * lookSpeed) % 360;
        m_pitch = (m_pitch - Math.Clamp(moved.y * PerPixel, -rotSpeed, rotSpeed) * lookSpeed) % 180;
        Lay();
        Roll();
    }

    private const float PerPixel = 0.05f;

    private void CaptureInput()
    {
        m_inputCaptured = ignoreUI || !PointerEvents.IsOverCanvas;
        // Whoever has pressed a button of a panel still needs the pointer.
        if (m_inputCaptured && lockAndHideCursor)
            Input.IsPointerLocked = true;
    }

    private void ReleaseInput()
    {
        if (m_inputCaptured && lockAndHideCursor)
            Input.IsPointerLocked = false;
        m_inputCaptured = false;
    }
}
