/// <summary>Asks about the share of hit points that its holder has left.</summary>
public class BuffJudgeHpPrecent(BuffJudgeHpPrecentCA ca) : BuffJudge(ca)
{
    public new BuffJudgeHpPrecentCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.Holds(ca.judgeType, holder.property.GetHpPercentSN(), ParamOr(ca.tag, ca.value_SN));
}
