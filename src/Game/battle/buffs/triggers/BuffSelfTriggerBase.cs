/// <summary>Gives its holder another buff when the holder does or suffers something; the code for that event calls it.</summary>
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

/// <summary>The record of a buff that waits for something that its holder does or suffers.</summary>
public class BuffSelfTriggerBaseCA : BuffSustainCA
{
    [Property("cd时间")] public int cooldownFrame;
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buffId = new();
}
