/// <summary>Gives a buff to the units that a unit has summoned.</summary>
public class BuffAddToOwnSummon(BuffAddToOwnSummonCA ca) : BuffBase(ca)
{
    public new BuffAddToOwnSummonCA ca => (BuffAddToOwnSummonCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit || ca.buffId.id < 1)
            return 0;
        // The buff may remove units from the list.
        foreach (var summon in unit.summonList.ToArray())
            if (ca.unitId.id < 1 || summon.ca.id == ca.unitId.id)
                AddNext(ca.buffId.id, summon);
        return 0;
    }
}

/// <summary>The record of a buff for summoned units.</summary>
public class BuffAddToOwnSummonCA : BuffBaseCA
{
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
    [Reference<UnitFactory>("指定召唤物")] public FactoryOrder unitId = new();
}
