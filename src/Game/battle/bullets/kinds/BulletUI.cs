/// <summary>Flies in a curve across the screen and gives its owner the buff when it arrives. Its path doesn't affect the battle.</summary>
public class BulletUI(BulletUICA ca) : BulletBase(ca)
{
    private static CameraManager? Cameras => Partner.ManagerOrNone<CameraManager>();

    private int _durationIndex;
    private long _aSpeedX_SN;
    private long _aSpeedY_SN;
    private bool _isHandleBuff;

    public new BulletUICA ca => (BulletUICA)base.ca;

    protected override PointSN HitPlace => HitSource?.GetUnitOffsetPosition() ?? base.HitPlace;

    protected override Enum_Unit.Direction HitDirection => HitSource?.direction ?? base.HitDirection;

    // With a destination on the screen, the bullet's own position and direction depend on the window.
    private Unit? HitSource => ca.useSpecifiedPos ? Owner : null;

    public override void InitParams()
    {
        base.InitParams();
        _durationIndex = ca.duration;
        _isHandleBuff = false;
        curScale = (float)ca.startScale;
    }

    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        if (ca.useSpecifiedPos)
            (targetXSN, targetYSN, targetZSN) = FindSpecifiedPlace();
        base.SetTarget(null, targetXSN, targetYSN, targetZSN, targetMask);
        CountSpeed();
    }

    public override void UpdatePrivate()
    {
        if (--_durationIndex >= 0)
            Fly();
        else
            Wait();
    }

    /// <summary>Moves at constant speed along the longer axis and accelerates along the other, so that both arrive at the same time.</summary>
    public override void CountSpeed()
    {
        var (x, y) = (_targetXSN - x_SN, _targetYSN - y_SN);
        if (ca.useRangeRandomSN)
        {
            speedX_SN = ca.xSpeedSetStart_SN + Spread(ca.xSpeedOffset_SN);
            speedY_SN = ca.ySpeedStart_SN + Spread(ca.ySpeedOffSet_SN);
        }
        else if (Math.Abs(y) < Math.Abs(x))
        {
            speedX_SN = SafeMath.Division(x, ca.duration);
            speedY_SN = StartSpeed(ca.ySpeedStart_SN, ca.ySpeedOffSet_SN);
        }
        else
        {
            speedY_SN = SafeMath.Division(y, ca.duration);
            speedX_SN = StartSpeed(ca.xSpeedSetStart_SN, ca.xSpeedOffset_SN);
        }
        _aSpeedX_SN = Accelerate(x, speedX_SN);
        _aSpeedY_SN = Accelerate(y, speedY_SN);
        SetDirection();
    }

    public override void CreateDisappearEffect() =>
        ShowEffects(ca.disappearEffectList, new(_targetXSN, _targetYSN, _targetZSN), speedX_SN < 0 ? Enum_Unit.Direction.left : Enum_Unit.Direction.right);

    private void Fly()
    {
        if (!disapearEffectPlayed && ca.disappearFrame >= _durationIndex)
        {
            disapearEffectPlayed = true;
            CreateDisappearEffect();
        }
        speedX_SN += _aSpeedX_SN;
        speedY_SN += _aSpeedY_SN;
        Stop(ref x_SN, ref speedX_SN, _aSpeedX_SN, _targetXSN);
        Stop(ref y_SN, ref speedY_SN, _aSpeedY_SN, _targetYSN);
        Move();
        var (start, end) = ((float)ca.startScale, (float)ca.finalScale);
        curScale = Math.Clamp(curScale + (end - start) / Math.Max(1, ca.duration), Math.Min(start, end), Math.Max(start, end));
        SetViewRotation();
    }

    private void Wait()
    {
        if (!_isHandleBuff && Owner is { isAlive: true } owner)
        {
            HandleBuff(owner);
            _isHandleBuff = true;
        }
        if (_durationIndex < -ca.delayFrame)
            Recycle();
    }

    // Clamps a coordinate that would pass its destination.
    private static void Stop(ref long place, ref long speed, long acceleration, long goal)
    {
        var isPast = acceleration > 0 ? place < goal && place + speed > goal : acceleration < 0 && place > goal && place + speed < goal;
        if (isPast)
            (place, speed) = (goal, 0);
    }

    private long Accelerate(long distance, long speed) => SafeMath.Division(SafeMath.Division((distance - ca.duration * speed) * 2, ca.duration), ca.duration);

    private long StartSpeed(long speed, long range)
    {
        if (!ca.useRandomSN)
            return speed + range;
        speed += SafeMath.Multiplication(range, SafeMath.RandomSN());
        return SafeMath.RandomSN() > 5000 ? -speed : speed;
    }

    private static long Spread(long range)
    {
        var offset = SafeMath.Multiplication(range, SafeMath.RandomSN());
        return SafeMath.RandomSN() < 5001 ? offset : -offset;
    }

    /// <summary>Converts the record's position on the screen to world coordinates, at the bullet's depth.</summary>
    private (long X, long Y, long Z) FindSpecifiedPlace()
    {
        if (Cameras?.UICamera is not { } camera)
            return (x_SN, y_SN, z_SN);
        var setting = GameSetting.Instance;
        var scale = ca.adjustScreenResolution ? new Vector2(setting.scaleWidth, setting.scaleHeight) : Vector2.One;
        var pixel = new Vector2(SafeMath.SafeNumberToFloat(ca.specifiedPosX_SN) * scale.x, SafeMath.SafeNumberToFloat(ca.specifiedPosY_SN) * scale.y);
        var place = camera.ScreenToPlane(pixel, new(0, 0, SafeMath.SafeNumberToFloat(z_SN)), Vector3.Forward) ?? default;
        return (SafeMath.FloatToSafeNumber(place.x), SafeMath.FloatToSafeNumber(place.y), z_SN);
    }
}

/// <summary>The record of a bullet that flies across the screen, from the battle to a position on the panel.</summary>
public class BulletUICA : BulletBaseCA
{
    [Property("持续帧数")] public int duration = 1;

    /// <summary>The number of steps before its end at which the final effects start.</summary>
    [Property("消失提前帧数")] public int disappearFrame;

    /// <summary>The steps for which it stays after its arrival.</summary>
    [Property("拖尾延迟帧数")] public int delayFrame;

    /// <summary>Starts towards a random side of the straight line.</summary>
    [Property("开启随机偏移|离终点较近的方向起始速度产生随机偏移")] public bool useRandomSN;

    [Property("分辨率自适应")] public bool adjustScreenResolution;

    /// <summary>Flies to a position on the screen, in pixels of the reference resolution.</summary>
    [Property("使用指定坐标")] public bool useSpecifiedPos;

    [Property("指定X轴")] public long specifiedPosX_SN;
    [Property("指定Y轴")] public long specifiedPosY_SN;
    [Property("X轴速度起始")] public long xSpeedSetStart_SN;
    [Property("X轴速度偏移")] public long xSpeedOffset_SN;
    [Property("Y轴速度起始")] public long ySpeedStart_SN;
    [Property("Y轴速度偏移")] public long ySpeedOffSet_SN;
    [Property("初始缩放比")] public double startScale = 1;
    [Property("最终缩放比")] public double finalScale = 1;

    /// <summary>Starts with a random speed.</summary>
    [Property("开启随机速度区间|在指定范围内随机生成两个方向的速度")] public bool useRangeRandomSN;
}
