/// <summary>Follows its target in a straight line and hits when it gets there.</summary>
public class BulletWithTarget : BulletHoming
{
    public BulletWithTarget(BulletWithTargetCA ca) : base(ca) { }

    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetHitPoint());
        HomeIn(ca.speedX_SN + GetBuffAdjust(true));
    }

    public override void Move()
    {
        base.Move();
        y_SN = StopAt(_targetYSN, y_SN, speedY_SN);
        z_SN = StopAt(_targetZSN, z_SN, speedZ_SN);
        if (speedX_SN >= 1 ? x_SN >= _targetXSN : x_SN <= _targetXSN)
            Arrive();
    }
}

/// <summary>The record of a bullet that follows its target.</summary>
public class BulletWithTargetCA : BulletBaseCA;
