/// <summary>Calls a certain creature, or another one like its holder.</summary>
public class BuffCallSummon(BuffCallSummonCA ca) : BuffCallSummonBase(ca)
{
    public new BuffCallSummonCA ca = ca;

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
