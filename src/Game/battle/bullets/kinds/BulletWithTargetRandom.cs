/// <summary>Starts in a random direction, turns towards its target at a growing rate, and hits when it passes through it.</summary>
public class BulletWithTargetRandom(BulletWithTargetRandomCA ca) : BulletHoming(ca)
{
    private const long Round = 360 * SafeMath.safeNumberTime;

    // In degrees, measured towards the target's side and upwards; the flips mirror it.
    private long _curAngle;
    private long _angleVelocity;
    private bool _yFlip;
    private bool _xFlip;
    private bool _disableRotation;

    public new BulletWithTargetRandomCA ca => (BulletWithTargetRandomCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _xFlip = _disableRotation = false;
        var angle = GetRandomAngle();
        _yFlip = angle < 0;
        _curAngle = Math.Abs(angle) * SafeMath.safeNumberTime;
        _angleVelocity = ca.frameRotation_SN;
    }

    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        base.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        _xFlip = (target?.GetHitPoint().x_SN ?? targetXSN) < x_SN;
    }

    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetHitPoint());
        if (!_disableRotation)
            Turn();
        if (_disableRotation)
        {
            HomeIn(ca.speedVector_SN + GetBuffAdjust(true));
            return;
        }
        var angle = SafeMath.SafeNumberToFloat(_curAngle);
        speedX_SN = SafeMath.Multiplication(SafeMath.GetCos_SN(angle), _xFlip ? -ca.speedVector_SN : ca.speedVector_SN);
        speedY_SN = SafeMath.Multiplication(SafeMath.GetSinSN(angle), _yFlip ? -ca.speedVector_SN : ca.speedVector_SN);
        SetDirection();
    }

    public override void Move()
    {
        base.Move();
        z_SN = StopAt(_targetZSN, z_SN, speedZ_SN);
        if (Target is { } target && HitTestMarching(x_SN - _targetXSN, y_SN - _targetYSN, target.hitRect))
            Arrive();
    }

    /// <summary>A random angle between the record's two. If only the second is negative, the range crosses 180 degrees.</summary>
    public int GetRandomAngle()
    {
        var isOverBack = ca is { minAngle: >= 0, maxAngle: < 0 };
        var range = ca.maxAngle - ca.minAngle + (isOverBack ? 360 : 0);
        var angle = ca.minAngle + SafeMath.SafeNumberToInt(SafeMath.RandomSN() * range);
        return isOverBack && angle > 180 ? angle - 360 : angle;
    }

    // Stops turning once it faces its target, or if the next turn would overshoot.
    private void Turn()
    {
        var wanted = SafeMath.GetRotationSNByXZ(_xFlip ? x_SN - _targetXSN : _targetXSN - x_SN, _yFlip ? y_SN - _targetYSN : _targetYSN - y_SN);
        var present = _curAngle % Round;
        if (present < -Round / 2)
            present += Round;
        var difference = Math.Abs(wanted - present);
        difference = Math.Min(difference, Round - difference);
        _disableRotation = wanted >= present && wanted >= 0 == present >= 0 || difference <= _angleVelocity;
        _curAngle -= _angleVelocity;
        _angleVelocity += ca.incrementRotation_SN;
    }

    /// <summary>Whether the next step, from a point relative to a rectangle's centre, hits it. Checks five points for each unit of speed.</summary>
    private bool HitTestMarching(long x, long y, in HitRect rect)
    {
        var looks = SafeMath.SafeNumberToInt(ca.speedVector_SN * 5);
        var (stepX, stepY) = (SafeMath.Division(speedX_SN, looks), SafeMath.Division(speedY_SN, looks));
        for (var look = 0; look < looks; look++)
            if (Math.Abs(x + look * stepX) < rect.halfWidth_SN && Math.Abs(y + look * stepY) < rect.halfHeight_SN)
                return true;
        return false;
    }
}

/// <summary>The record of a bullet that starts in a random direction and then turns to its target. Angles are in degrees.</summary>
public class BulletWithTargetRandomCA : BulletBaseCA
{
    [Property("最小角度")] public int minAngle;
    [Property("最大角度")] public int maxAngle;

    /// <summary>The turn in the first step, and its increase in each following one.</summary>
    [Property("旋转角速度")] public long frameRotation_SN;

    [Property("角速度增量")] public long incrementRotation_SN;
    [Property("移动速度")] public long speedVector_SN;
}
