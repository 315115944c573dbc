/// <summary>Listens to an event of the battle, and gives its holder another buff each time.</summary>
public class BuffTriggerBase(BuffTriggerBaseCA ca, Enum_Event triggerEvent) : BuffSustain(ca)
{
    protected readonly Enum_Event _triggerEvent = triggerEvent;

    private Cooldown _cooldown;

    public new BuffTriggerBaseCA ca => (BuffTriggerBaseCA)base.ca;

    protected override Enum_Event? TriggerEvent => _triggerEvent;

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

    public override void AddListener() => eventManager.AddListener(_triggerEvent, AddBuff);

    /// <summary>Gives the other buff unless the cooldown is running. The cooldown starts even if there is no buff to give.</summary>
    public void AddBuff()
    {
        if (_cooldown.Begin(ca.cooldownFrame))
            AddNext(ca.buffId.id, target, ca.isRefreshSnapshot ? owner?.property.snapshot : null);
    }
}

/// <summary>The record of a trigger.</summary>
public class BuffTriggerBaseCA : BuffSustainCA
{
    [Property("cd时间")] public int cooldownFrame = 1;
    [Reference<BuffFactory>("执行buff")] public FactoryOrder buffId = new();

    /// <summary>The other buff uses the owner's current attributes.</summary>
    [Property("刷新快照|触发时重置属性")] public bool isRefreshSnapshot;
}
