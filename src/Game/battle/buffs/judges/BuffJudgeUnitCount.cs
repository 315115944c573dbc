/// <summary>Asks how many units of a kind are around its holder.</summary>
public class BuffJudgeUnitCount(BuffJudgeUnitCountCA ca) : BuffJudge(ca)
{
    public new BuffJudgeUnitCountCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && owner is not null && Comparison.HoldsOrGreater(ca.judgeCondition, ca.CountAround(unit, owner), ca.count);
}
