/// <summary>Moves the battle's camera: callers set its position, and shakes offset it.</summary>
public class CameraManager : ManagerBase
{
    private static ShakeManager? Shakes => Partner.ManagerOrNone<ShakeManager>();
    private static WeatherManager? Weathers => Partner.ManagerOrNone<WeatherManager>();

    /// <summary>Degrees of pitch for one unit of vertical shake.</summary>
    private const float OffsetToAngleTimes = 4;

    public Vector3 mainCameraOriginPosition;
    public Vector3 mainCameraOriginRotation;

    /// <summary>The battle controls the camera's rotation for a while.</summary>
    public bool isSystemRotating;

    private EffectCameraFocus? _cameraFocusEffect;
    private Action<float, float, float>? _rotationUpdate;
    private Action? _followCrew;
    private Vector3 _cameraPosition;
    private Vector3 _cameraRotation;
    private Vector3 _cameraAngle;

    public Camera? MainCamera { get; private set; }

    public Camera? UICamera { get; private set; }

    public override void InitParams()
    {
        base.InitParams();
        SetMainCamera(Camera.Main);
        UICamera = MainCamera;
        _cameraPosition = mainCameraOriginPosition;
        _cameraAngle = _cameraRotation = mainCameraOriginRotation;
        isSystemRotating = false;
        OEF.Instance.AddUnscalable(this, Update);
    }

    public override void Clear()
    {
        base.Clear();
        // A restarted battle needs the camera at its original position.
        Tweens.Kill(this);
        if (Alive(MainCamera))
            (MainCamera.Owner.Position, MainCamera.Owner.LocalEulerAngles) = (mainCameraOriginPosition, mainCameraOriginRotation);
        _cameraFocusEffect = null;
        _rotationUpdate = null;
        _followCrew = null;
        MainCamera = UICamera = null;
    }

    public void SetMainCamera(Camera? camera)
    {
        // The UI uses the main camera, unless it has one of its own.
        if (UICamera == MainCamera)
            UICamera = camera;
        MainCamera = camera;
        mainCameraOriginPosition = camera?.Owner.Position ?? default;
        mainCameraOriginRotation = camera?.Owner.LocalEulerAngles ?? default;
    }

    /// <summary>The camera's position without its shake.</summary>
    public Vector3 GetPosition() => _cameraPosition;

    public void SetPosition(float x, float y, float z, bool isTween, float tweenTime)
    {
        _followCrew = null;
        var goal = new Vector3(x, y, z);
        if (isTween)
            Tweens.Value(_cameraPosition, goal, tweenTime, MoveTo, this).SetEase(Ease.OutQuad);
        else
            MoveTo(goal);
    }

    /// <summary>Moves the camera along the lane beside the crew. It has no clock of its own, so it waits and hurries as they do.</summary>
    /// <param name="wayLeft">How far the crew still has to go.</param>
    internal void Accompany(float x, Func<long> wayLeft)
    {
        var (start, end) = (_cameraPosition, mainCameraOriginPosition with { x = x });
        // A crew sets out with some nine tenths of the distance before it. The camera waits for one that has been driven back.
        var way = Math.Max(1, Math.Min(wayLeft(), 9000 * (x - start.x)));
        _followCrew = () =>
        {
            // A little behind them: it sets out and stops softly, and the last of them stays in the picture.
            var share = Math.Min(1, 0.08f * GameSetting.Instance.processSpeed);
            MoveTo(Vector3.Lerp(_cameraPosition, Vector3.Lerp(end, start, Math.Min(1, wayLeft() / way)), share));
            if (Vector3.Distance(_cameraPosition, end) < 0.05f)
                _followCrew = null;
        };
    }

    /// <summary>Rotates the camera. It keeps the rotation while <see cref="isSystemRotating"/> is set.</summary>
    /// <param name="rotationUpdate">Called with the camera's rotation relative to its original one.</param>
    public void SetRotation(float x, float y, float z, bool isTween, float tweenTime, Action<float, float, float>? rotationUpdate, bool isInvokeComplete)
    {
        var goal = new Vector3(x, y, z);
        if (isTween)
        {
            var turn = Tweens.Value(_cameraAngle, goal, tweenTime, TurnTo, this).SetEase(Ease.OutQuad);
            if (isInvokeComplete)
                turn.OnKill(() => isSystemRotating = false);
        }
        else
            TurnTo(goal);
        _rotationUpdate = rotationUpdate;
    }

    /// <summary>Registers the effect that moves the camera, and ends the one before.</summary>
    public void RegFocus(EffectCameraFocus effect)
    {
        _cameraFocusEffect?.Recycle();
        _cameraFocusEffect = effect;
    }

    public void UnRegFocus() => _cameraFocusEffect = null;

    public PostProcessBase? GetPostProcessEffect(string name) => Enum.TryParse<Enum_PostProcess.EffectType>(name, out var type) ? GetPostProcessEffect(type) : null;

    /// <summary>The camera's post-processing effect of a type, or null.</summary>
    public PostProcessBase? GetPostProcessEffect(Enum_PostProcess.EffectType type) => Camera.Main?.Owner is not { } camera ? null : type switch
    {
        Enum_PostProcess.EffectType.ShockWave => camera.GetOrAdd<ShockWave>(),
        Enum_PostProcess.EffectType.RadialBlur => camera.GetOrAdd<RadialBlur>(),
        Enum_PostProcess.EffectType.InvertColor => camera.GetOrAdd<InvertColor>(),
        Enum_PostProcess.EffectType.Distortion => camera.GetOrAdd<Distortion>(),
        _ => null,
    };

    private void Update()
    {
        if (!Alive(MainCamera))
            return;
        _followCrew?.Invoke();
        MainCamera.Owner.Position = _cameraPosition + new Vector3(ShakeOf("x"), 0, ShakeOf("z"));
        if (!isSystemRotating)
            _cameraAngle = _cameraRotation + new Vector3(ShakeOf("rx"), ShakeOf("ry"), ShakeOf("rz"));
        // A vertical shake changes the pitch: moving the camera would show the edge of the world.
        MainCamera.Owner.LocalEulerAngles = _cameraAngle + new Vector3(ShakeOf("y") * OffsetToAngleTimes, 0, 0);
        TellTurn();
    }

    private float ShakeOf(string axis) => Shakes is { } shakes && shakes.IsEnvShake(axis) ? (float)shakes.GetShake(axis, false) : 0;

    private void MoveTo(Vector3 place)
    {
        _cameraPosition = place;
        Weathers?.SetPostiton(place);
        Weathers?.SetSecondPostiton(place);
    }

    private void TurnTo(Vector3 angle)
    {
        _cameraAngle = angle;
        TellTurn();
    }

    private void TellTurn()
    {
        var turn = _cameraAngle - mainCameraOriginRotation;
        _rotationUpdate?.Invoke(turn.x, turn.y, turn.z);
    }
}
