namespace tarn.home;

/// <summary>The camera in front of the rooms, which the player drags along the train.</summary>
public partial class HomeCamera : Component
{
    private const float UnitsPerPixel = 0.01f;

    private readonly Dictionary<int, float> _zFrustumWidth = [];
    private float _tanHalfHorizontalFovValue;
    private float _cameraMoveSpeed = 1;
    private float _cameraX;
    private Camera? _ownCamera;

    /// <summary>Whether the player is dragging the view.</summary>
    public bool isDrag;

    /// <summary>Its limits along the train.</summary>
    public float _leftx, _rightx;

    /// <summary>Whatever keeps the player from moving it.</summary>
    internal readonly Holders locks = new();

    /// <summary>Whether drags may also start on buttons and panels.</summary>
    public bool ignoreUI;

    /// <summary>Whether the current press has moved the view, and so isn't a click.</summary>
    public bool _isMoving;

    public SceneObject? reflectionProbe;

    /// <summary>Moves with this camera, and renders only the outlined object.</summary>
    public Camera? additionalCamera;

    /// <summary>Whether the player can't move it. All callers that set this flag count as one holder.</summary>
    public bool isLock { get => locks.Any; set => locks.Set(this, value); }

    public Camera? homeCamera { get => _ownCamera ??= Owner?.Get<Camera>(); set => _ownCamera = value; }

    public Camera? HomeUICamera { get; set; }

    public float CurrentMouseX { get; private set; }

    public float CurrentMouseY { get; private set; }

    public bool IsMoving => _isMoving;

    /// <summary>The camera's position before it focused on a piece.</summary>
    public Vector3 RecordPos { get; set; }

    public Vector3 RecordEulerAngles { get; set; }

    private SceneObject Place => Owner;

    /// <summary>The view's width at a distance; 0 stands for the camera's own distance from the wall.</summary>
    public float GetFrustumWidth(float posZ)
    {
        var distance = Math.Abs((int)(posZ == 0 ? Place.Position.z : posZ));
        if (!_zFrustumWidth.TryGetValue(distance, out var width))
            _zFrustumWidth[distance] = width = distance * 2 * TanHalfWidth();
        return width;
    }

    public float GetTanHalfHorizontalFovValue()
    {
        if (_tanHalfHorizontalFovValue == 0)
            _tanHalfHorizontalFovValue = TanHalfWidth();
        return _tanHalfHorizontalFovValue;
    }

    public void ClampCamera() => SetCameraPosx(Clamp(Place.LocalPosition.x, _leftx, _rightx));

    public void SetCameraPosx(float x)
    {
        _cameraX = x;
        RefreshCamera();
    }

    public void SetCameraPosy(float y)
    {
        Place.LocalPosition = Place.LocalPosition with { y = y };
        MoveAdditionalCamera();
    }

    public void ResetCameraPos() => SetCameraPosx((_leftx + _rightx) / 2);

    public void AdjustReflectionProbePos()
    {
        if (Alive(reflectionProbe))
            reflectionProbe.LocalPosition = reflectionProbe.LocalPosition with { x = Place.LocalPosition.x };
    }

    protected override void OnEnabled()
    {
        isDrag = false;
        if (CBus.Exists && Partner.ManagerOrNone<DataManager>() is { homeConfig: { } config })
            _cameraMoveSpeed = (float)config.ca.CameraMoveSpeed;
    }

    protected override void OnFrame()
    {
        if (Input.ButtonReleased())
            isDrag = _isMoving = false;
        if (isLock)
            return;
        if (Input.ButtonPressed() && Input.ButtonHeld() && !isDrag && (ignoreUI || !IsPointerOverSceneObject(Input.Pointer)))
        {
            (isDrag, _isMoving) = (true, false);
            (CurrentMouseX, CurrentMouseY) = (Input.Pointer.x, Input.Pointer.y);
        }
        if (isDrag)
            Drag();
    }

    // In a very wide window the low limit can be above the high one, which Math.Clamp refuses.
    private static float Clamp(float value, float low, float high) => value < low ? low : value > high ? high : value;

    private void Drag()
    {
        var movement = (Input.Pointer.x - CurrentMouseX) * UnitsPerPixel;
        CurrentMouseX = Input.Pointer.x;
        if (focusMode)
        {
            if (isLockFocus)
                return;
            DragFocused(movement);
        }
        else
            SetCameraPosx(Clamp(Place.LocalPosition.x - movement * _cameraMoveSpeed, _leftx, _rightx));
        _isMoving |= Math.Abs((double)movement) > 0.01;
    }

    private void RefreshCamera()
    {
        Place.LocalPosition = Place.LocalPosition with { x = _cameraX };
        AdjustReflectionProbePos();
        MoveAdditionalCamera();
    }

    private void MoveAdditionalCamera()
    {
        if (!Alive(additionalCamera))
            return;
        additionalCamera.Owner.LocalPosition = Place.LocalPosition;
        additionalCamera.Owner.Rotation = Place.Rotation;
    }

    private float TanHalfWidth() => homeCamera is { } camera ? camera.HalfHeight(1) * camera.Aspect : 0;
}
