/// <summary>Gives its holder another buff on an event of the holder itself. The code that handles the event calls it directly.</summary>
public class BuffSelfTriggerBase(BuffSelfTriggerBaseCA ca, string effectType = "Null") : BuffSustain(ca, effectType)
{
    private Cooldown _cooldown;

    public new BuffSelfTriggerBaseCA ca => (BuffSelfTriggerBaseCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        _cooldown = default;
        return base.OnStart(target);
    }

    public override void Update()
    {
        base.Update();
        _cooldown.Step();
    }

    public virtual void AddBuff()
    {
        if (BeginCooldown())
            AddNext(ca.buffId.id, target);
    }

    protected bool BeginCooldown() => _cooldown.Begin(ca.cooldownFrame);
}

/// <summary>The record of a trigger for events of its own holder.</summary>
public class BuffSelfTriggerBaseCA : BuffSustainCA
{
    [Property("cd时间")] public int cooldownFrame;
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buffId = new();
}
