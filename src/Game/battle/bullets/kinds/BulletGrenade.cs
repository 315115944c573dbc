/// <summary>Flies in an arc to a position on the ground.</summary>
public class BulletGrenade(BulletGrenadeCA ca) : BulletToGround(ca)
{
    private const long SameRow_SN = 10000;

    private long _aSpeedY_SN;
    private bool _isOwnerLeft;
    private bool _isOwnerRow;

    public new BulletGrenadeCA ca => (BulletGrenadeCA)base.ca;

    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetUnitOffsetPosition());
        else
            _targetZSN = z_SN;
        Scatter();
        CountDuration();
        if (_durationIndex < 1)
            (_durationIndex, speedX_SN) = (1, _targetXSN - x_SN);
        speedY_SN = ca.ySpeedStart_SN + SafeMath.Multiplication(ca.ySpeedOffSet_SN, SafeMath.RandomSN());
        speedZ_SN = (_targetZSN - z_SN) / _durationIndex;
        _aSpeedY_SN = (_targetYSN - y_SN - _durationIndex * speedY_SN) * 2 / _durationIndex / _durationIndex;
        SetDirection();
        _isOwnerLeft = _targetZSN < z_SN;
        _isOwnerRow = Math.Abs(z_SN - _targetZSN) < SameRow_SN;
    }

    public override void UpdateSpeed()
    {
        speedY_SN += _aSpeedY_SN;
        if (ca.isAddSpeedZ && !_isOwnerRow)
            speedZ_SN = _isOwnerLeft ? speedY_SN : -speedY_SN;
    }
}

/// <summary>The record of a bullet that flies in an arc.</summary>
public class BulletGrenadeCA : BulletToGroundCA
{
    [Property("Y轴速度起始位置", After = nameof(scaleTag))] public long ySpeedStart_SN;
    [Property("Y轴速度偏移")] public long ySpeedOffSet_SN;

    /// <summary>The speed in depth follows the vertical speed.</summary>
    [Property("Z轴加速度")] public bool isAddSpeedZ;
}
