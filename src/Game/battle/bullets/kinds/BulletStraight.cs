/// <summary>Flies straight ahead for a fixed time, and then gives the buff to its own owner.</summary>
public class BulletStraight(BulletStraightCA ca) : BulletBase(ca)
{
    private int _durationIndex;

    public new BulletStraightCA ca => (BulletStraightCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (speedX_SN, speedY_SN, _durationIndex) = (ca.speedX_SN, ca.speedY_SN, ca.durationFrame);
    }

    public override void SetOwner(Unit? owner)
    {
        base.SetOwner(owner);
        if (owner is { direction: Enum_Unit.Direction.left })
            speedX_SN = -ca.speedX_SN;
    }

    public override void UpdatePrivate()
    {
        if (--_durationIndex >= 0)
        {
            Move();
            base.UpdatePrivate();
            return;
        }
        if (Owner is { } owner)
            HandleBuff(owner);
        Recycle();
    }
}

/// <summary>The record of a bullet that flies straight ahead.</summary>
public class BulletStraightCA : BulletBaseCA
{
    [Property("Y轴速度")] public long speedY_SN = 10000;
    [Property("飞行帧数")] public int durationFrame = 1;
}
