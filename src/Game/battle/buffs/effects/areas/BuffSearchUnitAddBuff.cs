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
            Give(ProduceNext(ca.buffId.id, unit), found);
        }
        return 0;
    }

    private List<Unit> Find(Unit unit, Unit caster)
    {
        var found = new List<Unit>();
        if (ca.targetType != "Leader")
            ca.Search.FindAround(found, unit, ca.radius_SN, caster, ca.isRandom, ca.isForceSearch);
        else if (Partner.Manager<BattleControlManager>().currentPlayerTeamData?.cardSystem.leaderCard?.card?.owner is { } leader)
            ca.Search.Choose([leader], found, unit.GetUnitOffsetPosition().x_SN, caster, ca.isRandom);
        return found;
    }

    private void TakeParameters(Unit found)
    {
        snapshot!.actionData ??= Partner.Factory<SnapshotFactory>().NewActionData();
        snapshot.actionData!.SetSkillParamSN(found.property.GetSkillParam(-1));
    }
}
