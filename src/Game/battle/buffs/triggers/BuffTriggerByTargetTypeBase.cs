/// <summary>A trigger for events of certain units, selected relative to its holder.</summary>
public class BuffTriggerByTargetTypeBase(BuffTriggerByTargetTypeBaseCA ca, Enum_Event triggerEvent) : BuffTriggerBase(ca, triggerEvent)
{
    public new BuffTriggerByTargetTypeBaseCA ca => (BuffTriggerByTargetTypeBaseCA)base.ca;

    /// <summary>Whether the buff reacts to a unit.</summary>
    public bool CheckTargetType(Unit unit) => target is Unit holder && TargetFilter.Includes(ca.side, unit, holder.Side, holder, holder.currentAction?.Target);
}

/// <summary>The record of a trigger for events of certain units.</summary>
public class BuffTriggerByTargetTypeBaseCA : BuffTriggerBaseCA
{
    [Choice<Enum_Unit.TargetType>("目标阵营")] public string side = nameof(Enum_Unit.TargetType.Ally);
}
