namespace tarn.home;

/// <summary>Turns a camera while the player drags over its picture.</summary>
public class TempCameraRotate : Component
{
    private const float PixelsPerDegree = -5;

    private float _currentEulerY, _leftRotateY, _rightRotateY;
    private Camera? _selfCamera;

    public bool isDrag;

    public float CurrentMouseX { get; private set; }

    public void RotateY(float eulerY) => Turn(angles => angles with { y = eulerY });

    public void ResetRotate() => Turn(_ => Vector3.Zero);

    public void LimitRotate(float left, float right) => (_leftRotateY, _rightRotateY) = (left, right);

    protected override void OnCreated() => _selfCamera = Get<Camera>();

    protected override void OnFrame()
    {
        if (Input.ButtonReleased())
            isDrag = false;
        if (Input.ButtonPressed() && Input.ButtonHeld() && !isDrag && CanDrag())
            (isDrag, CurrentMouseX) = (true, Input.Pointer.x);
        if (!isDrag)
            return;
        _currentEulerY = Math.Clamp(_currentEulerY + (Input.Pointer.x - CurrentMouseX) / PixelsPerDegree, _leftRotateY, _rightRotateY);
        CurrentMouseX = Input.Pointer.x;
        RotateY(_currentEulerY);
    }

    private bool CanDrag() => PointerEvents.At(Input.Pointer)?.Get<RawImage>() is { Texture: { } shown } && shown == _selfCamera?.Target;

    private void Turn(Func<Vector3, Vector3> change)
    {
        if (Alive(_selfCamera))
            _selfCamera.Owner.EulerAngles = change(_selfCamera.Owner.EulerAngles);
    }
}
