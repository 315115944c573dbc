/// <summary>Resets or extends the remaining time of its holder's buffs of one record.</summary>
public class BuffRefreshTime(BuffRefreshTimeCA ca) : BuffBase(ca)
{
    public new BuffRefreshTimeCA ca => (BuffRefreshTimeCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var buff in target.buffSystem.Walk(isLiveOnly: false))
            if (buff.ca.id == ca.targetBuffId.id)
                buff.CurrentFrame = ca.overlayTimeType switch
                {
                    "Add" => buff.CurrentFrame + ca.frame,
                    "Reset" => buff.lastingFrame,
                    _ => buff.CurrentFrame,
                };
        OnEnd();
        return 0;
    }
}

/// <summary>The record of a buff that resets or extends buffs of one record.</summary>
public class BuffRefreshTimeCA : BuffBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder targetBuffId = new();
    [Choice<Enum_Buff.OverlayTimeType>("覆盖持续时间类型")] public string overlayTimeType = nameof(Enum_Buff.OverlayTimeType.Reset);
    [Property("增加帧数")] public int frame;
}
