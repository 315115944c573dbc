/// <summary>Gives its holder's buffs of one record their time back, or more of it.</summary>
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

/// <summary>The record of time for buffs of one record.</summary>
public class BuffRefreshTimeCA : BuffBaseCA
{
    public FactoryOrder targetBuffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.OverlayTimeType"/>.</summary>
    public string overlayTimeType = "";

    public int frame;
}
