/// <summary>Asks how many levels of a buff its holder has.</summary>
public class BuffJudgeBuffLevel(BuffJudgeBuffLevelCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffLevelCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && Comparison.Holds(ca.judgeType, unit.buffSystem.GetBuffLevel(ca.judgeBuffId.id), ca.judgeLevel);
}
