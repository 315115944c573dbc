/// <summary>Asks about one of its holder's numbers.</summary>
public class BuffJudgeAttribute(BuffJudgeAttributeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeAttributeCA ca = ca;
    public long value_SN;

    public override void CountSkillParam() => value_SN = ParamOr(ca.valueTag, ca.value_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && Comparison.Holds(ca.judgeType, unit.property.GetValueSN(ca.attributeType), value_SN);
}
