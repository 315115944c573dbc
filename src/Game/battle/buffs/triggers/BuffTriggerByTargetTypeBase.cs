/// <summary>A trigger for events of certain units, selected relative to its holder.</summary>
public class BuffTriggerByTargetTypeBase(BuffTriggerByTargetTypeBaseCA ca, Enum_Event triggerEvent) : BuffTriggerBase(ca, triggerEvent)
{
    public new BuffTriggerByTargetTypeBaseCA ca => (BuffTriggerByTargetTypeBaseCA)base.ca;

    /// <summary>Whether the buff reacts to a unit.</summary>
    public bool CheckTargetType(Unit unit) => target is Unit holder && ca.side switch
    {
        "Ally" => unit.Side == holder.Side,
        "AllyExceptSelf" => unit.Side == holder.Side && unit != holder,
        "Self" => unit == holder,
        "Enemy" => unit.Side != holder.Side,
        "EnemyExceptSelf" => unit.Side != holder.Side && unit != holder.currentAction?.Target,
        "Every" => true,
        "OnlyTeam1" => unit.Side == Enum_Unit.Side.Team1,
        "OnlyTeam2" => unit.Side == Enum_Unit.Side.Team2,
        "OnlyTeam3" => unit.Side == Enum_Unit.Side.Team3,
        "ExceptSelf" => unit != holder,
        _ => false,
    };
}

/// <summary>The record of a trigger for events of certain units.</summary>
public class BuffTriggerByTargetTypeBaseCA : BuffTriggerBaseCA
{
    [Choice<Enum_Unit.TargetType>("目标阵营")] public string side = nameof(Enum_Unit.TargetType.Ally);
}
