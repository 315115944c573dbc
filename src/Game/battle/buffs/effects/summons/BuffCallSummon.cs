/// <summary>Summons a certain unit, or a copy of its holder.</summary>
public class BuffCallSummon(BuffCallSummonCA ca) : BuffCallSummonBase(ca)
{
    public new BuffCallSummonCA ca => (BuffCallSummonCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (!ca.isSummonSelf)
            Call(ca.summonID.id, ca.skinList.FindLast(row => owner?.skinId > 0 && row.ownerSkinId.id == owner.skinId)?.selfSkinId.id ?? -1);
        else if (target is Unit unit)
            Call(unit.ca.id, unit.GetViewId());
        return 0;
    }
}

/// <summary>The record of a summoned unit.</summary>
public class BuffCallSummonCA : BuffCallSummonBaseCA
{
    [Reference<UnitFactory>("召唤物")] public FactoryOrder summonID = new();
    [Property("召唤自身")] public bool isSummonSelf;
    [Property("召唤物皮肤列表", Columns = "ownerSkinId")] public List<SummonSkinFVO> skinList = [];
}

/// <summary>The skin of a summoned unit for a skin of its summoner.</summary>
public class SummonSkinFVO
{
    [Reference<UnitViewFactory>("召唤者皮肤")] public FactoryOrder ownerSkinId = new();
    [Reference<UnitViewFactory>("自身皮肤")] public FactoryOrder selfSkinId = new();
}
