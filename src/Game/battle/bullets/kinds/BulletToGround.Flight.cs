public partial class BulletToGround
{
    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        if (ca.isFixedPosition)
            base.SetTarget(null, _levelManager.GetFightAreaCenterX_SN(), 0, GameSetting.Instance.battleZCenterSN, targetMask);
        else
            base.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        CountSpeed();
    }

    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetUnitOffsetPosition());
        Scatter();
        CountDuration();
        speedY_SN = SafeMath.Division(_targetYSN - y_SN, _durationIndex);
        speedZ_SN = SafeMath.Division(_targetZSN - z_SN, _durationIndex);
        SetDirection();
    }

    /// <summary>Moves the landing point by a random offset, clamped to the lane.</summary>
    protected void Scatter()
    {
        _targetXSN += SafeMath.Multiplication(SafeMath.RandomSN(), ca.xOffSet_SN) + ca.xOffSetStart_SN;
        _targetYSN += SafeMath.Multiplication(SafeMath.RandomSN(), ca.yOffSet_SN) + ca.yOffSetStart_SN;
        _targetZSN += SafeMath.Multiplication(SafeMath.RandomSN(), ca.zOffSet_SN) + ca.zOffSetStart_SN;
        _targetZSN = Math.Clamp(_targetZSN, GameSetting.Instance.roleOffsetZ_SNMin, GameSetting.Instance.roleOffsetZ_SNMax);
    }

    /// <summary>Calculates the duration of the flight; over a short distance it slows down to take the minimum time.</summary>
    protected void CountDuration()
    {
        var distance = _targetXSN - x_SN;
        var speed = ca.speedX_SN + GetBuffAdjust(true);
        speedX_SN = distance < 0 ? -speed : speed;
        _durationIndex = SafeMath.SafeNumberToInt(SafeMath.Division(Math.Abs(distance), Math.Abs(speedX_SN)));
        if (_durationIndex >= ca.durationMin)
            return;
        _durationIndex = ca.durationMin;
        speedX_SN = SafeMath.Division(distance, _durationIndex);
    }
}
