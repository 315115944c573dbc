/// <summary>The trail of a bullet.</summary>
public class TrailEffect(TrailEffectCA ca) : EffectParticleBase(ca)
{
    private EventManager _eventManager = null!;
    private Action _pause = null!;

    /// <summary>Steps left after the bullet has been removed, or -1 while it flies.</summary>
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

    /// <summary>Called when the bullet is removed: the trail ends after the record's delay.</summary>
    public void StartKeep() => _keepFrame = ca.keepFrameAfterHit;

    public override void UpdatePrivate()
    {
        base.UpdatePrivate();
        if (ca.keepFrameAfterHit > 0 && _keepFrame == 0)
            StopParticle();
        else if (_keepFrame > 0)
            _keepFrame--;
    }

    /// <summary>One below the given order, so that the trail lies just behind its bullet.</summary>
    public override void SetSortOrder(int order) => base.SetSortOrder(order - 1);
}

/// <summary>The record of a bullet's trail.</summary>
public class TrailEffectCA : EffectParticleBaseCA
{
    /// <summary>How many steps the trail still grows after its bullet has been removed.</summary>
    [Property("延迟帧数")] public int keepFrameAfterHit;
}
