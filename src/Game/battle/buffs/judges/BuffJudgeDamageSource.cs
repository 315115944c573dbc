/// <summary>Checks a value on which damage can be based.</summary>
public class BuffJudgeDamageSource(BuffJudgeDamageSourceCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeDamageSourceCA ca => (BuffJudgeDamageSourceCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.skillRateTag, ca.compareValue_SN);

    protected override bool IsMet(IBuffSystem holder) => Comparison.HoldsOrGreater(
        ca.judgeType, Formula.GetValueSN(ca.damageSource, ca.customDataTag, SafeMath.safeNumberTime, snapshot!, holder as Unit, owner), value_SN);
}

/// <summary>The record of a condition on a value on which damage can be based.</summary>
public class BuffJudgeDamageSourceCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageSource>("数据源")] public string damageSource = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较值")] public long compareValue_SN = 10000;
    [Property("比较值标签")] public string skillRateTag = "";
}
