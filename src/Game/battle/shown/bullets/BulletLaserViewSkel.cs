/// <summary>The view of a ray with a skeletal animation.</summary>
public class BulletLaserViewSkel : BulletViewSkel
{
    public BulletLaserViewSkel(BulletLaserViewSkelCA ca) : base(ca) { }

    public override void InitParams()
    {
        base.InitParams();
        FoldRay();
    }

    // A ray gets its position when it is stretched.
    public override void Update()
    {
        if (Owner is { Target: not null })
            _render.Skeleton?.Advance(Delta);
    }

    public override void SetRotation() => StretchRay();
}

/// <summary>The record of a ray with a skeletal animation.</summary>
public class BulletLaserViewSkelCA : BulletViewSkelCA;
