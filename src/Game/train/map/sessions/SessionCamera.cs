namespace R.MapEvent;

/// <summary>Lets the player look around a little in a view of the map; afterwards the camera turns back.</summary>
public class SessionCamera : Component
{
    private const float Near = 0.2f;
    private const float PerPixel = 0.05f;

    private float _rotX, _rotY;
    private Quaternion _originRotation;
    private Vector3 _origin;
    private bool _startInputCapture;
    private bool _startRotateToOrigin;

    /// <summary>The limits for looking up, down, left and right, in degrees.</summary>
    public float minX = 60, maxX = 60, minY = 30, maxY = 30;

    /// <summary>Whether the camera turns back gradually.</summary>
    public bool needDumpling;

    public float sensitivity = 9;
    public float dampling = 5;

    public void ReleaseInput() => (_startInputCapture, _startRotateToOrigin) = (false, true);

    protected override void OnEnabled()
    {
        _startInputCapture = false;
        _originRotation = Owner.LocalRotation;
        _origin = Signed(Owner.LocalEulerAngles);
    }

    protected override void OnFrame()
    {
        if (Input.ButtonPressed())
        {
            _rotX = _origin.x;
            _rotY = _origin.y;
            _startInputCapture = true;
            _startRotateToOrigin = false;
        }
        if (_startInputCapture)
        {
            _rotY = Math.Clamp(_rotY + Input.PointerDelta.x * PerPixel * sensitivity, _origin.y - minY, _origin.y + maxY);
            _rotX = Math.Clamp(_rotX - Input.PointerDelta.y * PerPixel * sensitivity, _origin.x - minX, _origin.x + maxX);
            Owner.LocalEulerAngles = new(_rotX, _rotY, _origin.z);
        }
        if (Input.ButtonReleased())
            ReleaseInput();
        if (_startRotateToOrigin)
            TurnBack();
    }

    private void TurnBack()
    {
        if (needDumpling)
            Owner.LocalRotation = Quaternion.Slerp(Owner.LocalRotation, _originRotation, MathF.Min(1, Clock.Delta * dampling));
        var off = Signed(Owner.LocalEulerAngles - _origin);
        if (needDumpling && MathF.Max(MathF.Abs(off.x), MathF.Max(MathF.Abs(off.y), MathF.Abs(off.z))) >= Near)
            return;
        Owner.LocalRotation = _originRotation;
        _startRotateToOrigin = false;
    }

    private static Vector3 Signed(Vector3 angles) => new(MathF.IEEERemainder(angles.x, 360), MathF.IEEERemainder(angles.y, 360), MathF.IEEERemainder(angles.z, 360));
}
