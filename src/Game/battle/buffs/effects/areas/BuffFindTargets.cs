/// <summary>Chooses anew at whom the rest of the action is aimed.</summary>
public class BuffFindTargets(BuffFindTargetsCA ca) : BuffBase(ca)
{
    public new BuffFindTargetsCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null)
            return 0;
        var at = target as Unit ?? owner;
        var xSN = ca.isNotChangePos ? positionSN.x_SN : at.x_SN;
        var mask = TargetFilter.CountMask(ca.targetType, owner) ?? 0;
        snapshot!.targetMask = mask;
        Partner.Manager<UnitManager>().GetTargetList(
            TargetFilter.FindCandidates(
                Partner.Manager<HitTestManager>(), ca.targetType, mask, xSN, at.y_SN, ca.halfWidth_SN, ca.halfHeight_SN, owner, target as Unit, true, false), snapshot.targetList, ca.targetCount,
            ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList, ca.filterBuffFO.id, ca.filterBuffJudgeType, ca.filterBuffLevel,
            ca.filterBuffTypeFO.id, ca.filterStance, ca.filterPosition, xSN, owner, ca.isAimSelf, ca.isRandom, "Or");
        return 0;
    }
}
