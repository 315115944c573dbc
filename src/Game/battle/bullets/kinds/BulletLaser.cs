/// <summary>A ray from its owner to its target, which hits at fixed moments.</summary>
public class BulletLaser(BulletLaserCA ca) : BulletBase(ca)
{
    private Held<EffectBase> _hitEffect;
    private int _interval;
    private int _hitIndex;

    public new BulletLaserCA ca => (BulletLaserCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _interval = _hitIndex = 0;
    }

    public override void RecyclePrivate()
    {
        _hitEffect.Recycle();
        // Otherwise the end of the owner's action would later recycle this object after its reuse.
        Owner?.RemoveBindBulletLaser(this);
        base.RecyclePrivate();
    }

    public override void SetOwner(Unit? owner)
    {
        base.SetOwner(owner);
        if (!ca.dontBindOwner)
            owner?.AddBindBulletLaser(this);
    }

    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        base.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        CountSpeed();
        SetViewRotation();
        SetHitEffect();
    }

    public override void CountSpeed()
    {
        if (Target is { } target)
            AimAt(target.GetHitPoint());
        SetDirection();
    }

    public override void UpdatePrivate()
    {
        if (_hitIndex < ca.hitFrameList.Count && _interval >= ca.hitFrameList[_hitIndex].hitFrame)
        {
            _hitIndex++;
            HitTest();
        }
        if (_interval >= ca.totalFrame)
            Recycle();
        _interval++;
        base.UpdatePrivate();
    }

    public override void HitTest()
    {
        HitTargetOnly();
        HandleHitTarget();
    }

    private void SetHitEffect()
    {
        if (Target is not { } target || MakeEffect(ca.hitEffect.id) is not { } effect)
            return;
        _hitEffect = new(effect);
        var point = target.GetHitPoint().ExchangeToVector3();
        effect.SetOwner(target);
        effect.SetLocalPosition(point.x, point.y, point.z);
        effect.SetActive(true);
        effect.Excute();
    }
}

/// <summary>The record of a ray.</summary>
public class BulletLaserCA : BulletBaseCA
{
    /// <summary>The effect on the target as long as the ray lasts.</summary>
    [Reference<EffectFactory>("击中特效", "Skel特效")] public FactoryOrder hitEffect = new();

    [Property("子弹执行帧数")] public int totalFrame = 1;

    /// <summary>The ray continues when its owner starts another action.</summary>
    [Property("子弹不受角色动作影响")] public bool dontBindOwner;

    [Summary(typeof(BulletFactory), nameof(BulletFactory.HitFrameOf))]
    [Property("击打帧数列表")] public List<BulletLaserFVO> hitFrameList = [];

    public override void Init()
    {
        base.Init();
        hitFrameList = [.. hitFrameList.OrderBy(row => row.hitFrame)];
    }
}

/// <summary>A moment at which a ray hits.</summary>
public class BulletLaserFVO
{
    [Property("击打帧数")] public int hitFrame = 1;
}
