/// <summary>Gives a buff to the units around its holder, once.</summary>
public class BuffSearchUnitAddBuff(BuffSearchUnitAddBuffCA ca) : BuffBase(ca)
{
    public new BuffSearchUnitAddBuffCA ca => (BuffSearchUnitAddBuffCA)base.ca;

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

/// <summary>The record of a buff for the units around its holder.</summary>
public class BuffSearchUnitAddBuffCA : UnitSearchCA
{
    /// <summary>Includes units that can't be hit.</summary>
    [Property("强制检索", After = nameof(isNotChangePos))] public bool isForceSearch;

    [Property("检索半径", After = nameof(halfWidth_SN))] public long radius_SN;
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
    [Property("随机目标")] public bool isRandom;

    /// <summary>The buff uses the skill parameters of each found unit.</summary>
    [Property("使用目标技能参数")] public bool useTargetProperty;
}
