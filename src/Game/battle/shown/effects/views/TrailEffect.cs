/// <summary>The trail of a bullet.</summary>
public class TrailEffect(TrailEffectCA ca) : EffectParticleBase(ca)
{
    private static EventManager Events => Partner.Manager<EventManager>();

    /// <summary>The remaining steps after the bullet has been removed, or -1 during its flight.</summary>
    private int _keepFrame;

    public new TrailEffectCA ca => (TrailEffectCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        Events.AddListener(Enum_Event.BattleStatus_Pause, PauseParticle);
        _keepFrame = -1;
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

    /// <summary>One below the given order, so that the trail is drawn just behind its bullet.</summary>
    public override void SetSortOrder(int order) => base.SetSortOrder(order - 1);
}

/// <summary>The record of a bullet's trail.</summary>
public class TrailEffectCA : EffectParticleBaseCA
{
    /// <summary>The number of steps for which the trail continues to grow after its bullet has been removed.</summary>
    [Property("延迟帧数")] public int keepFrameAfterHit;
}
