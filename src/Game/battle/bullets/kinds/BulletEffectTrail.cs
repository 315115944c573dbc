/// <summary>An effect that flies to its target in a fixed time and hits nothing.</summary>
public class BulletEffectTrail(BulletEffectTrailCA ca) : BulletWithTarget(ca)
{
    private long _frameIndexSN;

    public new BulletEffectTrailCA ca => (BulletEffectTrailCA)base.ca;

    public override void InitParams()
    {
        _frameIndexSN = ca.frame_SN;
        base.InitParams();
    }

    public override void UpdatePrivate()
    {
        base.UpdatePrivate();
        _frameIndexSN -= SafeMath.safeNumberTime;
    }

    // The last step covers the remaining distance.
    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetHitPoint());
        var left = Math.Max(_frameIndexSN, SafeMath.safeNumberTime);
        speedX_SN = SafeMath.Division(_targetXSN - x_SN, left);
        speedY_SN = SafeMath.Division(_targetYSN - y_SN, left);
        speedZ_SN = SafeMath.Division(_targetZSN - z_SN, left);
        SetDirection();
    }

    public override void HitTest() { }
}

/// <summary>The record of an effect that flies to its target in a fixed time.</summary>
public class BulletEffectTrailCA : BulletWithTargetCA
{
    /// <summary>The duration of the flight in steps.</summary>
    [Property("飞行帧数")] public long frame_SN = 10000;
}
