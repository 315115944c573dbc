/// <summary>Takes levels from each buff whose tags fit.</summary>
public class BuffDispelByTag(BuffDispelByTagCA ca) : BuffDispelBase(ca)
{
    /// <summary>
    /// Hides the base's member of the same name, so the code below reads the tag fields without a
    /// cast.
    /// </summary>
    public new BuffDispelByTagCA ca = ca;

    protected override int DispelFrom(IBuffSystem holder)
    {
        // A record without tags takes nothing and never reaches the comparison.
        if (ca.targetTagIds.Count == 0)
            return 0;
        var levels = 0;
        // Both walks pass over live buffs only; the flag decides which buffs of the holder they
        // start from.
        var buffs = ca.isDispelCantDispel ? holder.buffSystem.Walk(isLiveOnly: true) : new BuffWalk(holder.buffSystem.GetBuffLink(), isLiveOnly: true);
        foreach (var buff in buffs)
            if (CompareTool.CardTagCompare(buff.ca.typeTagList, ca.targetTagIds, ca.judgeType, false))
                levels += buff.Dispel(ca.dispelTime, ca.isTriggerDispelEffect);
        return levels;
    }
}
