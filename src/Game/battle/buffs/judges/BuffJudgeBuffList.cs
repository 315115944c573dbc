/// <summary>Asks how many buffs of a list its holder has.</summary>
public class BuffJudgeBuffList(BuffJudgeBuffListCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffListCA ca = ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        var found = 0;
        foreach (var row in ca.buffList)
            found += holder.buffSystem.GetSpecifiedBuff(row.buffId.id) is null ? 0 : 1;
        return Comparison.Holds(ca.compareType, found, ca.num);
    }
}
