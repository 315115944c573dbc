/// <summary>Moves the battle's camera towards a position and back. A newer one takes over from the previous one.</summary>
public class EffectCameraFocus(EffectCameraFocusCA ca) : EffectViewBase(ca)
{
    private static CameraManager Cameras => Partner.Manager<CameraManager>();

    private Vector3 _target;
    private Vector3 _goal;
    private Vector3 _perFrameInDistance;
    private Vector3 _perFrameOutDistance;
    private Vector3 _curSpeed;
    private int _moveForwardIndex;
    private int _durationIndex;
    private int _moveBackIndex;
    private bool _isMove;
    private bool _isRegistered;

    public new EffectCameraFocusCA ca => (EffectCameraFocusCA)base.ca;

    // From the second wave on, the fight stands further along the lane.
    private static Vector3 Home => Partner.ManagerOrNone<LevelManager>() is { currentEnemyWave: > 1 } levels
        ? Cameras.mainCameraOriginPosition with { x = SafeMath.SafeNumberToFloat(levels.GetFightAreaCenterX_SN()) }
        : Cameras.mainCameraOriginPosition;

    public override void InitParams()
    {
        base.InitParams();
        (_moveForwardIndex, _durationIndex, _moveBackIndex) = (ca.moveFrame, ca.duration, ca.backFrame);
        (_curSpeed, _isMove) = (default, true);
    }

    public override void SetLocalPosition(float x, float y, float z)
    {
        base.SetLocalPosition(x, y, z);
        _target = new(x + _variation.OffsetX, y + _variation.OffsetY, z);
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        Cameras.RegFocus(this);
        _isRegistered = true;
        var from = Cameras.GetPosition();
        _goal = _target with { z = from.z - ca.focusPercent / 100f * (from.z - _target.z) };
        _perFrameInDistance = ca.moveFrame >= 1 ? (_goal - from) / ca.moveFrame : default;
        _perFrameOutDistance = ca.backFrame >= 1 ? (from - _goal) / ca.backFrame : default;
        if (!ca.useDamp && ca.moveFrame < 1)
            SetCamera(_goal);
    }

    public override void UpdatePrivate()
    {
        if (ca.useDamp)
            StepSmoothly();
        else
            StepEvenly();
    }

    public override void RecyclePrivate()
    {
        if (_isRegistered)
            Cameras.UnRegFocus();
        _isRegistered = false;
        (_target, _perFrameInDistance, _perFrameOutDistance) = (default, default, default);
        base.RecyclePrivate();
    }

    private void StepEvenly()
    {
        if (_moveForwardIndex >= 1)
        {
            _moveForwardIndex--;
            SetCamera(Cameras.GetPosition() + _perFrameInDistance);
        }
        else if (_durationIndex >= 1)
            _durationIndex--;
        else if (--_moveBackIndex >= 0)
            SetCamera(Cameras.GetPosition() + _perFrameOutDistance);
        else
            EndAtHome();
    }

    private void StepSmoothly()
    {
        if (_isMove)
            _isMove = !Glide(_goal, 0.05f);
        else if (_durationIndex >= 1)
            _durationIndex--;
        else if (Glide(Home, 0.01f))
            EndAtHome();
    }

    /// <summary>Moves the camera one step; true if it was already close enough.</summary>
    private bool Glide(Vector3 to, float near)
    {
        var from = Cameras.GetPosition();
        SetCamera(Damping.Step(from, to, ref _curSpeed, (float)ca.smoothTime, (float)ca.maxSpeed, Clock.Delta));
        return MathF.Abs(from.z - to.z) < near;
    }

    private void EndAtHome()
    {
        SetCamera(Home);
        OnEnd();
    }

    private void SetCamera(Vector3 place) => Cameras.SetPosition(place.x, place.y, place.z, false, 0);
}

/// <summary>The record of a camera movement to a position and back.</summary>
public class EffectCameraFocusCA : EffectCA
{
    [Property("镜头移动帧数")] public int moveFrame;
    [Property("持续帧数")] public int duration;
    [Property("镜头返回帧数")] public int backFrame;

    /// <summary>The share of the distance in depth that the camera covers, in percent.</summary>
    [Property("比例[0-100]")] public int focusPercent;

    /// <summary>Moves with damping instead of at constant speed.</summary>
    [Property("使用阻尼")] public bool useDamp;

    [Property("阻尼值")] public double smoothTime;
    [Property("速度上限")] public double maxSpeed;
}
