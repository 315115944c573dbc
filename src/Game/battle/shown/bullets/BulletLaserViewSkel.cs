/// <summary>A ray that is a figure of bones.</summary>
public class BulletLaserViewSkel : BulletViewSkel
{
    public BulletLaserViewSkel(BulletLaserViewSkelCA ca) : base(ca) { }

    public override void InitParams()
    {
        base.InitParams();
        FoldRay();
    }

    // The ray is placed when it is stretched.
    public override void Update()
    {
        if (Owner is { Target: not null })
            _render.Skeleton?.Advance(Delta);
    }

    public override void SetRotation() => StretchRay();
}

/// <summary>The record of a ray that is a figure of bones.</summary>
public class BulletLaserViewSkelCA : BulletViewSkelCA;
