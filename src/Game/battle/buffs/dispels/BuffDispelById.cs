/// <summary>Takes levels from each buff of one record.</summary>
public class BuffDispelById(BuffDispelByIdCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByIdCA ca = ca;

    protected override int DispelFrom(IBuffSystem holder)
    {
        var levels = 0;
        // Each matching buff is asked for the full dispelTime, not a share: with 2, two matches
        // get 2 each. OnStart stores the sum.
        foreach (var buff in holder.buffSystem.Walk(isLiveOnly: true))
            if (buff.ca.id == ca.targetBuffId.id)
                levels += buff.Dispel(ca.dispelTime, ca.isTriggerDispelEffect);
        return levels;
    }
}
