/// <summary>A bullet that homes in on one target.</summary>
public abstract class BulletHoming : BulletBase
{
    private bool _isRotationSet;

    protected BulletHoming(BulletBaseCA ca) : base(ca) { }

    public override void InitParams()
    {
        base.InitParams();
        _isRotationSet = false;
    }

    public override void UpdatePrivate()
    {
        CountSpeed();
        // Rotated by five degrees for each unit of depth between the bullet and its target.
        if (!_isRotationSet)
            View?.SetContainerRotation(SafeMath.SafeNumberToFloat((z_SN - _targetZSN) * 5));
        _isRotationSet = true;
        Move();
        base.UpdatePrivate();
    }

    public override void HitTest() => HitTargetOnly();

    /// <summary>Hits the target and ends the bullet.</summary>
    protected void Arrive()
    {
        HitTest();
        HandleHitTarget();
        Recycle();
    }
}
