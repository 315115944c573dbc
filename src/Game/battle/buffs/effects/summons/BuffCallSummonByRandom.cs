/// <summary>Summons a random one of several units.</summary>
public class BuffCallSummonByRandom(BuffCallSummonByRandomCA ca) : BuffCallSummonBase(ca)
{
    public new BuffCallSummonByRandomCA ca => (BuffCallSummonByRandomCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.summonList.Count == 0)
            return 0;
        var id = ca.summonList[ca.summonList.Count == 1 ? 0 : SafeMath.SafeNumberToInt(ca.summonList.Count * SafeMath.RandomSN())].summonId.id;
        Call(id, ca.skinUnitList.FindLast(row => owner?.skinId > 0 && row.ownerSkinId.id == owner.skinId && row.unitId.id == id)?.selfSkinId.id ?? -1);
        return 0;
    }
}

/// <summary>The record of the units of which one is summoned.</summary>
public class BuffCallSummonByRandomCA : BuffCallSummonBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowUnitDetail))]
    [Property("召唤物列表", Columns = "summonId")] public List<BuffCallSummonByRandomFVO> summonList = [];

    [Property("召唤物皮肤列表", Columns = "unitId")] public List<SummonUnitSkinFVO> skinUnitList = [];
}

/// <summary>One of the units.</summary>
public class BuffCallSummonByRandomFVO
{
    [Reference<UnitFactory>("召唤物")] public FactoryOrder summonId = new();
}

/// <summary>The skin of one of the units for a skin of its summoner.</summary>
public class SummonUnitSkinFVO
{
    [Reference<UnitViewFactory>("召唤者皮肤")] public FactoryOrder ownerSkinId = new();
    [Reference<UnitFactory>("召唤物")] public FactoryOrder unitId = new();
    [Reference<UnitViewFactory>("自身皮肤")] public FactoryOrder selfSkinId = new();
}
