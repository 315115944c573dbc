/// <summary>
/// The rig of the map's camera: the player rotates it by dragging and zooms by pinching; callers can make it follow an object or shake it.
/// </summary>
public partial class FreeCamera : Component
{
    private const float OutOfView = 500;

    private SceneObject? _cameraObject;
    private Camera? _camera;
    private float _yaw, _pitch;
    private float _cameraRoll;
    private bool _isAdjust;
    private (float Yaw, float Pitch)? _requestedAngle;
    private bool _isTrace;
    private SceneObject? _traceTarget;
    private float _time;
    private Tween? _shake;

    /// <summary>Whether the player may move the camera.</summary>
    public bool enableInputCapture = true;

    /// <summary>On: the camera moves while the left button is held. Off: the right button starts that, and Escape ends it.</summary>
    public bool holdRightMouseCapture = true;

    /// <summary>Hides the pointer meanwhile, and locks it so that no edge of the screen stops it.</summary>
    public bool lockAndHideCursor;

    /// <summary>The drag may also start on buttons and panels.</summary>
    public bool ignoreUI;

    public float mainPosY, mainPosZ;

    /// <summary>Pitch angles beyond which the camera comes nearer and rises.</summary>
    public float minRot = -30, maxRot = 200;

    public float heightScale = 0.1f, offsetScale = 0.1f;
    public float zScale = 1;
    public float rotSpeed = 180;
    public float lookSpeed = 5;
    public float offset, height;
    public float fieldOfView, minFieldOfView, maxFieldOfView;
    public float interpolationTime = 1;
    public float _viewMasterDistance;

    public bool IsMoving { get; private set; }

    /// <summary>The rig's direction.</summary>
    public (float Yaw, float Pitch) Angle => (_yaw, _pitch);

    /// <summary>Requests an angle, which is applied when the camera is next adjusted.</summary>
    public void SetCameraAngle(float yaw, float pitch) => _requestedAngle = (yaw, pitch);

    /// <summary>Positions and rotates the rig, and positions the camera inside it.</summary>
    public void SetCamera(Vector3 rigPosition, Vector3 rotation, Vector3 cameraPosition)
    {
        Owner.LocalPosition = rigPosition;
        Owner.LocalRotation = Quaternion.Euler(rotation);
        if (Owner.Child(0) is { } camera)
            camera.LocalPosition = cameraPosition;
        (_yaw, _pitch) = (rotation.y % 360, rotation.x);
    }

    public void RefreshCameraRoll(float roll)
    {
        _cameraRoll = roll;
        Roll();
    }

    /// <summary>Turns to an object and keeps tracking it.</summary>
    public void BeginTrace(SceneObject target) => (_time, _isTrace, _traceTarget) = (0, true, target);

    public void StopTrace() => _isTrace = _isAdjust = false;

    /// <summary>Turns the rig straight ahead, then calls back.</summary>
    public void ChangeCameraBackYaw(Action? action) => Tweens.Value(_yaw, 0, 1, yaw =>
    {
        _yaw = yaw;
        PlaceCamera();
        Roll();
    }, this).OnComplete(action);

    public void Shake()
    {
        // The next shake must start from the camera's own angle, and return to it.
        _shake?.Kill(complete: true);
        _shake = Tweens.ShakeRotation(Owner, new(1, 0.5f, 0), 0.5f);
    }

    public bool IsInCamera(Bounds bounds) => _camera is { } camera && Vector3.Distance(bounds.Centre, camera.Owner.Position) <= camera.Far;

    /// <summary>Whether a position is near enough for its object to be shown; the height doesn't count.</summary>
    public bool IsInCamera(Vector3 position) => _cameraObject is { } camera && !Util.CheckOutOfDistance2D(position, camera.Position, _viewMasterDistance);

    /// <summary>Whether a position is so far away that its object can be unloaded.</summary>
    public bool IsOutCamera(Vector3 position) => _cameraObject is not { } camera || Vector3.Distance(position, camera.Position) > _viewMasterDistance + OutOfView;

    /// <summary>Reads the rig's rotation back, and moves the camera to its position for tracking.</summary>
    public void AdjustChildOffset()
    {
        var angles = Owner.LocalEulerAngles;
        (_yaw, _pitch) = (angles.y, angles.x > maxRot ? angles.x - 360 : angles.x);
        if (_cameraObject is not null)
            _cameraObject.LocalPosition = new(0, mainPosY, mainPosZ);
    }

    protected override void OnCreated()
    {
        Enabled = enableInputCapture;
        _cameraObject = Owner.Child(0);
        _camera = _cameraObject?.Get<Camera>();
        var configs = CBus.Exists ? Partner.FactoryOrNone<ConfigFactory>() : null;
        if (configs?.GetCA(99900001, false) is DefaultConfigCA config && (configs.GetCA(99900054, false) as TrainCameraConfigCA)?.trainCameraList.FirstOrDefault() is { } view)
            Take(config, view);
        else
        {
            maxFieldOfView = 56;
            offset = -25;
            height = 1.8f;
            fieldOfView = 56;
            minFieldOfView = 40;
            minRot = 5;
            maxRot = 185;
            heightScale = 0.5f;
            _yaw = -180;
            _viewMasterDistance = 500;
        }
        if (_camera is not null)
            _camera.FieldOfView = fieldOfView;
    }

    protected override void OnFixedStep()
    {
        IsMoving = false;
        if (!_isAdjust)
        {
            _isAdjust = true;
            AdjustCamera();
        }
        if (_isTrace)
            Follow();
        else if (enableInputCapture && _shake is null or { IsDone: true })
            ReadInput();
    }

    private void Take(DefaultConfigCA config, TrainCameraListFVO view)
    {
        (minRot, maxRot) = ((float)config.minCameraRot, (float)config.maxCameraRot);
        (offset, height) = ((float)config.privtCamera, (float)view.posY);
        (zScale, rotSpeed) = ((float)config.offsetZSpeed, (float)config.rotSpeed);
        (fieldOfView, minFieldOfView, maxFieldOfView) = ((float)config.FieldOfView, (float)config.MinFieldOfView, (float)config.MaxFieldOfView);
        (heightScale, offsetScale) = ((float)config.heightScale, (float)config.offsetScale);
        (_yaw, _pitch) = ((float)view.rotY, (float)view.rotX);
        _viewMasterDistance = config.cam_ViewMasterDistance;
        (mainPosY, mainPosZ) = ((float)view.mainPosY, (float)view.mainPosZ);
    }

    private void AdjustCamera()
    {
        if (_requestedAngle is { } angle)
            (_yaw, _pitch) = angle;
        _requestedAngle = null;
        PlaceCamera();
    }

    /// <summary>Rotates the rig and positions the camera behind it, nearer and higher when it looks far up or down.</summary>
    private void PlaceCamera()
    {
        var limit = MathF.Min(MathF.Max(_pitch, minRot), maxRot);
        var excess = limit == 0 ? 0 : MathF.Abs(_pitch - limit) / limit;
        if (_cameraObject is not null)
            _cameraObject.LocalPosition = new(0, height * (1 + excess * heightScale), offset * (1 - offsetScale * excess));
        Owner.LocalRotation = Quaternion.AngleAxis(_yaw, Vector3.Up) * Quaternion.AngleAxis(_pitch, Vector3.Right);
    }

    private void Roll() => Owner.LocalEulerAngles = Owner.LocalEulerAngles with { z = _cameraRoll };

    private void Follow()
    {
        if (Alive(_traceTarget))
        {
            var wanted = (_traceTarget.Position - Owner.Position).Normalized;
            Owner.Rotation = Quaternion.LookRotation(Vector3.Lerp(Owner.Forward, wanted, _time / interpolationTime));
        }
        _time += Clock.Step;
        if (_time > interpolationTime)
            _time = 0;
        AdjustChildOffset();
    }
}
