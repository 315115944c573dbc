/// <summary>Shows something at a unit.</summary>
public class BuffEffect(BuffEffectCA ca) : BuffBase(ca)
{
    public new BuffEffectCA ca => (BuffEffectCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is Unit unit)
        {
            var facing = ca.isUseSnapshotDirection ? snapshot!.direction : unit.direction;
            // The place mirrors with the unit, except over the middle of the fight.
            var side = ca.effectPointType == "GetHit" ? (int)facing * (int)unit.direction : ca.effectPointType == "BattleCenter" && !ca.isUseSnapshotDirection ? 1 : (int)facing;
            EffectPlace.Show(owner, unit, ca.effectId.id, ca.effectPointType, ca.offsetX * side, ca.offsetY)?.SetDirection(snapshot!.direction);
        }
        return 0;
    }
}

/// <summary>The record of something to see.</summary>
public class BuffEffectCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.EffectPoint"/>.</summary>
    public string effectPointType = "";

    public double offsetX;
    public double offsetY;
    public FactoryOrder effectId = new();

    /// <summary>The offset follows the blow, not the unit.</summary>
    public bool isUseSnapshotDirection;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectId);
    }
}
