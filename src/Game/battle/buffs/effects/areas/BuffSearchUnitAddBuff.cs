/// <summary>Gives a buff to all around its holder, once.</summary>
public class BuffSearchUnitAddBuff(BuffSearchUnitAddBuffCA ca) : BuffBase(ca)
{
    public new BuffSearchUnitAddBuffCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit || owner is null || ca.radius_SN < 1 || ca.buffId.id < 1)
            return 0;
        foreach (var found in Find(unit, owner))
        {
            if (ca.useTargetProperty)
                TakeParameters(found);
            found.AddBuff(ProduceNext(ca.buffId.id, unit)!);
        }
        return 0;
    }

    private List<Unit> Find(Unit unit, Unit caster)
    {
        var centre = unit.GetUnitOffsetPosition();
        var mask = TargetFilter.CountMask(ca.targetType, caster) ?? 0;
        var candidates = ca.targetType == "Leader"
            ? Partner.Manager<BattleControlManager>().currentPlayerTeamData?.cardSystem.leaderCard?.card?.owner is { } leader ? [leader] : []
            : TargetFilter.FindCandidates(
                Partner.Manager<HitTestManager>(), ca.targetType, mask, centre.x_SN, centre.y_SN, ca.radius_SN, TargetFilter.AroundHalfHeightSN, caster, unit, false, ca.isForceSearch);
        var found = new List<Unit>();
        Partner.Manager<UnitManager>().GetTargetList(
            candidates, found, ca.targetCount, ca.condition, ca.attributeType, ca.numberType, ca.number_SN, ca.targetTagList, ca.filterBuffFO.id, ca.filterBuffJudgeType,
            ca.filterBuffLevel, ca.filterBuffTypeFO.id, ca.filterStance, ca.filterPosition, centre.x_SN, caster, ca.isAimSelf, ca.isRandom, "Or");
        return found;
    }

    private void TakeParameters(Unit found)
    {
        snapshot!.actionData ??= Partner.Factory<SnapshotFactory>().NewActionData();
        snapshot.actionData!.SetSkillParamSN(found.property.GetSkillParam(-1));
    }
}
