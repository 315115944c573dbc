/// <summary>Calls one of several creatures.</summary>
public class BuffCallSummonByRandom(BuffCallSummonByRandomCA ca) : BuffCallSummonBase(ca)
{
    public new BuffCallSummonByRandomCA ca = ca;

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
