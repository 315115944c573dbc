/// <summary>Gives a buff to the creatures that a unit has called.</summary>
public class BuffAddToOwnSummon(BuffAddToOwnSummonCA ca) : BuffBase(ca)
{
    public new BuffAddToOwnSummonCA ca => (BuffAddToOwnSummonCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit || ca.buffId.id < 1)
            return 0;
        // The buff may end some of them.
        foreach (var summon in unit.summonList.ToArray())
            if (ca.unitId.id < 1 || summon.ca.id == ca.unitId.id)
                AddNext(ca.buffId.id, summon);
        return 0;
    }
}

/// <summary>The record of a buff for creatures.</summary>
public class BuffAddToOwnSummonCA : BuffBaseCA
{
    [Reference<BuffFactory>("添加buff")] public FactoryOrder buffId = new();
    [Reference<UnitFactory>("指定召唤物")] public FactoryOrder unitId = new();
}
