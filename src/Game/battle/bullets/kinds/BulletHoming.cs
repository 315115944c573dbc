/// <summary>A bullet for one target, which it looks for anew in every step.</summary>
public abstract class BulletHoming : BulletBase
{
    private bool _rotationInited;

    protected BulletHoming(BulletBaseCA ca) : base(ca) { }

    public override void InitParams()
    {
        base.InitParams();
        _rotationInited = false;
    }

    public override void UpdatePrivate()
    {
        CountSpeed();
        // Five degrees for each unit that the target stands deeper.
        if (!_rotationInited)
            View?.SetContainerRotation(SafeMath.SafeNumberToFloat((z_SN - _targetZSN) * 5));
        _rotationInited = true;
        Move();
        base.UpdatePrivate();
    }

    public override void HitTest() => HitTargetOnly();

    /// <summary>Hits and is over.</summary>
    protected void Arrive()
    {
        HitTest();
        HandleHitTarget();
        Recycle();
    }
}
