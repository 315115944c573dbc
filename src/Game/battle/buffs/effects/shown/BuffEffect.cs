/// <summary>Shows something at a unit.</summary>
public class BuffEffect(BuffEffectCA ca) : BuffBase(ca)
{
    public new BuffEffectCA ca = ca;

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
