/// <summary>What a bullet leaves behind on its way.</summary>
public class TrailEffect(TrailEffectCA ca) : EffectParticleBase(ca)
{
    private EventManager _eventManager = null!;
    private Action _pause = null!;

    /// <summary>Steps left after the bullet has gone, or -1 while it flies.</summary>
    private int _keepFrame;

    public new TrailEffectCA ca => (TrailEffectCA)base.ca;

    public override void Init()
    {
        base.Init();
        _eventManager = Partner.Manager<EventManager>();
        _pause = PauseParticle;
    }

    public override void InitParams()
    {
        base.InitParams();
        _eventManager.AddListener(Enum_Event.BattleStatus_Pause, _pause);
        _keepFrame = -1;
    }

    public override void RecyclePrivate()
    {
        _eventManager.RemoveListener(Enum_Event.BattleStatus_Pause, _pause);
        base.RecyclePrivate();
    }

    /// <summary>The bullet has gone.</summary>
    public void StartKeep() => _keepFrame = ca.keepFrameAfterHit;

    public override void UpdatePrivate()
    {
        base.UpdatePrivate();
        if (ca.keepFrameAfterHit > 0 && _keepFrame == 0)
            StopParticle();
        else if (_keepFrame > 0)
            _keepFrame--;
    }

    /// <summary>Just behind the place that it is given, where its bullet is.</summary>
    public override void SetSortOrder(int order) => base.SetSortOrder(order - 1);
}

/// <summary>The record of what a bullet leaves behind.</summary>
public class TrailEffectCA : EffectParticleBaseCA
{
    /// <summary>How many steps the trail still grows after its bullet has gone.</summary>
    [Property("延迟帧数")] public int keepFrameAfterHit;
}
