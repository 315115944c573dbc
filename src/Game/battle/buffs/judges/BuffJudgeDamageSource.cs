/// <summary>Asks about a number from which hits start.</summary>
public class BuffJudgeDamageSource(BuffJudgeDamageSourceCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeDamageSourceCA ca => (BuffJudgeDamageSourceCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.skillRateTag, ca.compareValue_SN);

    protected override bool IsMet(IBuffSystem holder)
    {
        var isCustom = ca.damageSource == "CustomData";
        var source = isCustom ? ca.customDataTag : ca.damageSource;
        var sourceSN = Formula.GetValueSNBySource(source, SafeMath.safeNumberTime, snapshot!, isCustom, holder as Unit, owner);
        return Comparison.HoldsOrGreater(ca.judgeType, sourceSN, value_SN);
    }
}

/// <summary>The record of a question about a source of hits.</summary>
public class BuffJudgeDamageSourceCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string damageSource = "";

    public string customDataTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long compareValue_SN;
    public string skillRateTag = "";
}
