/// <summary>Hovers on one of its owner's rings until its time is up or it is made to fire.</summary>
public class BulletSuspend(BulletSuspendCA ca) : BulletBase(ca)
{
    private FrameEventFactory _frameEventFactory = null!;
    private BulletViewFactory? _bulletViewFactory;
    private BulletSuspendView? _suspendView;
    private PointSN _place;
    private int _frame;

    public new BulletSuspendCA ca => (BulletSuspendCA)base.ca;

    private BulletControllerBase? Ring =>
        Owner?.bulletControllerList is { } rings && ca.controllerIndex >= 1 && ca.controllerIndex <= rings.Count ? rings[ca.controllerIndex - 1] : null;

    public override void Init()
    {
        base.Init();
        _frameEventFactory = Partner.Factory<FrameEventFactory>();
        _bulletViewFactory = Partner.FactoryOrNone<BulletViewFactory>();
    }

    public override void InitParams()
    {
        base.InitParams();
        _frame = ca.durationFrame;
        _place = default;
        if (ca.suspendView.id > 0)
            _suspendView = _bulletViewFactory?.Produce(ca.suspendView.id) as BulletSuspendView;
        PlaySound(ca.showSoundId);
    }

    public override void RecyclePrivate()
    {
        _suspendView?.Recycle();
        _suspendView = null;
        base.RecyclePrivate();
    }

    /// <summary>Joins its ring; without a ring it is recycled.</summary>
    public override void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask)
    {
        base.SetTarget(target, targetXSN, targetYSN, targetZSN, targetMask);
        if (Ring is not { } ring)
            Recycle();
        else if (!ring.AddBullet(this))
            SetAppearEffect();
    }

    public override void UpdatePrivate()
    {
        if (!ca.isForever && --_frame < 0)
            Ring?.RemoveBullet(this, ca.isActive);
    }

    public void SetAppearEffect() => ShowEffects(ca.appearEffectList, GetPointSN(), null);

    /// <summary>Moves the bullet to a place of its ring, relative to the ring's middle.</summary>
    public void SetSuspendPos(PointSN place)
    {
        _place = place;
        _suspendView?.Show(Ring?.Center, place.ExchangeToVector3());
    }

    /// <summary>Where in the battle it hovers.</summary>
    public PointSN GetPointSN() => Ring?.ToBattle(_place) ?? new(x_SN, y_SN, z_SN);

    /// <summary>Ends the bullet; isActive makes it fire first.</summary>
    public void Active(bool isActive)
    {
        if (isActive && ca.frameEvent.id > 0)
            Fire();
        Recycle();
    }

    public override void CreateDisappearEffect() => ShowEffects(ca.disappearEffectList, new(x_SN, y_SN, z_SN), null);

    private void Fire()
    {
        if (Owner is not { currentAction: { snapshot: { } snapshot } current } owner || _frameEventFactory.Produce(ca.frameEvent.id) is not { } made)
            return;
        if (made is FrameEventCreateBullet shot)
        {
            (shot.owner, shot.action, shot.isSkill) = (owner, current, current.GetIsSkill);
            var point = GetPointSN();
            shot.Excute(snapshot, point.x_SN, point.y_SN, point.z_SN);
        }
        made.Recycle();
    }
}

/// <summary>The record of a bullet that hovers beside its owner.</summary>
public class BulletSuspendCA : BulletBaseCA
{
    [Reference<BulletViewFactory>("悬浮视图", "悬浮")] public FactoryOrder suspendView = new();

    /// <summary>What happens when it fires.</summary>
    [Reference<FrameEventFactory>("激活帧事件", "子弹事件")] public FactoryOrder frameEvent = new();

    [Property("永久悬浮")] public bool isForever;
    [Property("持续帧数")] public int durationFrame;

    /// <summary>Fires when its time is up; otherwise it is only removed.</summary>
    [Property("到时间激活")] public bool isActive;

    [Reference<SoundFactory>("出现音效")] public FactoryOrder showSoundId = new();

    /// <summary>Which of the owner's rings it joins, from 1.</summary>
    [Property("子弹控制器索引|1=>控制器01")] public int controllerIndex = 1;
}
