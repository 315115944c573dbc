/// <summary>Hovers on one of its owner's rings until its time is up or it is fired.</summary>
public class BulletSuspend(BulletSuspendCA ca) : BulletBase(ca)
{
    private static FrameEventFactory FrameEvents => Partner.Factory<FrameEventFactory>();
    private static BulletViewFactory? BulletViews => Partner.FactoryOrNone<BulletViewFactory>();

    private BulletSuspendView? _suspendView;
    private PointSN _place;
    private int _frame;

    public new BulletSuspendCA ca => (BulletSuspendCA)base.ca;

    private BulletControllerBase? Ring =>
        Owner?.bulletControllerList is { } rings && ca.controllerIndex >= 1 && ca.controllerIndex <= rings.Count ? rings[ca.controllerIndex - 1] : null;

    public override void InitParams()
    {
        base.InitParams();
        _frame = ca.durationFrame;
        _place = default;
        if (ca.suspendView.id > 0)
            _suspendView = BulletViews?.Produce(ca.suspendView.id) as BulletSuspendView;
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

    /// <summary>Moves the bullet to a position relative to the centre of its ring.</summary>
    public void SetSuspendPos(PointSN place)
    {
        _place = place;
        _suspendView?.Show(Ring?.Center, place.ExchangeToVector3());
    }

    /// <summary>The position in battle coordinates.</summary>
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
        if (Owner is not { currentAction: { snapshot: { } snapshot } current } owner || FrameEvents.Produce(ca.frameEvent.id) is not { } made)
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

/// <summary>The record of a hovering bullet.</summary>
public class BulletSuspendCA : BulletBaseCA
{
    [Reference<BulletViewFactory>("悬浮视图", "悬浮")] public FactoryOrder suspendView = new();

    /// <summary>The event that runs when it fires.</summary>
    [Reference<FrameEventFactory>("激活帧事件", "子弹事件")] public FactoryOrder frameEvent = new();

    [Property("永久悬浮")] public bool isForever;
    [Property("持续帧数")] public int durationFrame;

    /// <summary>Fires when its time is up, otherwise it is only removed.</summary>
    [Property("到时间激活")] public bool isActive;

    [Reference<SoundFactory>("出现音效")] public FactoryOrder showSoundId = new();

    /// <summary>The number of the owner's ring that it joins, from 1.</summary>
    [Property("子弹控制器索引|1=>控制器01")] public int controllerIndex = 1;
}
