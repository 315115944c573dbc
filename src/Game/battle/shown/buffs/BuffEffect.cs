/// <summary>Shows an effect at a unit.</summary>
public class BuffEffect(BuffEffectCA ca) : BuffBase(ca)
{
    public new BuffEffectCA ca => (BuffEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
        {
            var facing = ca.isUseSnapshotDirection ? snapshot!.direction : unit.direction;
            // The offset is mirrored with the unit, except for effects in the middle of the fight.
            var side = ca.effectPointType == "GetHit" ? (int)facing * (int)unit.direction : ca.effectPointType == "BattleCenter" && !ca.isUseSnapshotDirection ? 1 : (int)facing;
            EffectPlace.Show(owner, unit, ca.effectId.id, ca.effectPointType, ca.offsetX * side, ca.offsetY, snapshot!.direction);
        }
        return 0;
    }
}

/// <summary>The record of a buff that shows an effect.</summary>
public class BuffEffectCA : BuffBaseCA
{
    [Choice<Enum_Buff.EffectPoint>("特效位置")] public string effectPointType = nameof(Enum_Buff.EffectPoint.Origin);
    [Property("X偏移")] public double offsetX;
    [Property("Y偏移")] public double offsetY;
    [Reference<EffectFactory>("特效")] public FactoryOrder effectId = new();

    /// <summary>The offset follows the direction of the attack, not of the unit.</summary>
    [Property("使用攻击方向")] public bool isUseSnapshotDirection;
}
