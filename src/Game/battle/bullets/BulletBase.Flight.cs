public partial class BulletBase
{
    public long x_SN;
    public long y_SN;
    public long z_SN;
    public long lastX_SN;
    public long lastY_SN;
    public long lastZ_SN;

    /// <summary>The distance for each step.</summary>
    public long speedX_SN;

    public long speedY_SN;
    public long speedZ_SN;

    /// <summary>In slow motion: the view's distance for each of the steps between two battle frames.</summary>
    public long btSpeedX_SN;

    public long btSpeedY_SN;
    public long btSpeedZ_SN;

    protected long _targetXSN;

    protected long _targetYSN;
    protected long _targetZSN;

    /// <summary>The mask of the sides that it may hit.</summary>
    protected int _targetMask;

    private Unit? _target;

    /// <summary>The target, or null. A target that dies during the flight isn't replaced.</summary>
    public Unit? Target
    {
        get => _target;
        protected set => Hold(ref _target, value);
    }

    public virtual void SetPositionSN(long x_SN, long y_SN, long z_SN)
    {
        this.x_SN = lastX_SN = x_SN;
        this.y_SN = lastY_SN = y_SN;
        this.z_SN = lastZ_SN = z_SN;
    }

    public virtual void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        Target = target;
        (_targetXSN, _targetYSN, _targetZSN) = (targetXSN, targetYSN, targetZSN);
        _targetMask = targetMask;
    }

    /// <summary>Updates the speed before each move.</summary>
    public virtual void UpdateSpeed() { }

    public virtual void CountSpeed()
    {
        if (_target is not null)
            AimAt(_target.GetUnitOffsetPosition());
        speedX_SN = _targetXSN < x_SN ? -ca.speedX_SN : ca.speedX_SN;
        SetDirection();
    }

    public virtual void Move()
    {
        if (_battleControlManager.isBulletTime)
            CountDisplaySteps();
        (lastX_SN, lastY_SN, lastZ_SN) = (x_SN, y_SN, z_SN);
        x_SN += speedX_SN;
        y_SN += speedY_SN;
        z_SN += speedZ_SN;
    }

    public virtual void SetDirection() => direction = speedX_SN < 0 ? Enum_Unit.Direction.left : Enum_Unit.Direction.right;

    protected void AimAt(PointSN point) => (_targetXSN, _targetYSN, _targetZSN) = (point.x_SN, point.y_SN, point.z_SN);

    /// <summary>Sets the speed straight towards the target: the given speed along the longer axis, proportional ones along the others.</summary>
    protected void HomeIn(long speedSN)
    {
        var (x, y) = (_targetXSN - x_SN, _targetYSN - y_SN);
        var isSteep = Math.Abs(x) < Math.Abs(y);
        var time = SafeMath.Division(Math.Abs(isSteep ? y : x), speedSN);
        speedX_SN = isSteep ? SafeMath.Division(x, time) : x < 0 ? -speedSN : speedSN;
        speedY_SN = !isSteep ? SafeMath.Division(y, time) : y < 0 ? -speedSN : speedSN;
        speedZ_SN = SafeMath.Division(_targetZSN - z_SN, time);
        SetDirection();
    }

    /// <summary>Clamps a coordinate to the target's once it has passed it.</summary>
    protected static long StopAt(long goal, long place, long speed) => speed >= 1 ? Math.Min(place, goal) : Math.Max(place, goal);

    protected void CountDisplaySteps()
    {
        var passes = GameSetting.Instance.bulletTimeDelayFrame;
        btSpeedX_SN = SafeMath.Division(speedX_SN, passes);
        btSpeedY_SN = SafeMath.Division(speedY_SN, passes);
        btSpeedZ_SN = SafeMath.Division(speedZ_SN, passes);
    }

    // Otherwise a reused bullet would show its last position.
    private void ResetPlace()
    {
        SetPositionSN(0, 0, 0);
        speedX_SN = speedY_SN = speedZ_SN = 0;
        btSpeedX_SN = btSpeedY_SN = btSpeedZ_SN = 0;
        _targetXSN = _targetYSN = _targetZSN = _targetMask = 0;
        direction = Enum_Unit.Direction.right;
        curScale = 1;
    }
}
