/// <summary>Compares one of its holder's attributes with a number.</summary>
public class BuffJudgeAttribute(BuffJudgeAttributeCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeAttributeCA ca => (BuffJudgeAttributeCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.valueTag, ca.value_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && Comparison.HoldsOrEqual(ca.judgeType, unit.property.GetValueSN(ca.attributeType), value_SN);
}

/// <summary>The record of a condition on an attribute.</summary>
public class BuffJudgeAttributeCA : BuffBaseCA
{
    [Choice<Enum_Unit.AttributeType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.JudgeType2>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType2.Greater);
    [Property("比较值")] public long value_SN;
    [Property("比较值标签")] public string valueTag = "";
}

/// <summary>Compares an attribute of its owner with one of its holder.</summary>
public class BuffJudgeAttributeSelfAndTarget(BuffJudgeAttributeSelfAndTargetCA ca) : BuffJudge(ca)
{
    public new BuffJudgeAttributeSelfAndTargetCA ca => (BuffJudgeAttributeSelfAndTargetCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit unit && owner is not null
        && Comparison.Holds(ca.judgeType, owner.property.GetValueSN(ca.ownerAttributeType), unit.property.GetValueSN(ca.targetAttributeType));
}

/// <summary>The record of a condition on two attributes.</summary>
public class BuffJudgeAttributeSelfAndTargetCA : BuffBaseCA
{
    [Choice<Enum_Unit.AttributeType>("自身属性类型")] public string ownerAttributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeType>("目标属性类型")] public string targetAttributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Buff.JudgeType>("判断条件|自身与目标比较")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
}

/// <summary>Compares its holder's hit points, as a share of the maximum.</summary>
public class BuffJudgeHpPrecent(BuffJudgeHpPrecentCA ca) : BuffJudge(ca)
{
    public new BuffJudgeHpPrecentCA ca => (BuffJudgeHpPrecentCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.Holds(ca.judgeType, holder.property.GetHpPercentSN(), ParamOr(ca.tag, ca.value_SN));
}

/// <summary>The record of a condition on hit points.</summary>
public class BuffJudgeHpPrecentCA : BuffBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("血量百分比")] public long value_SN = 10000;
    [Property("血量百分比标签")] public string tag = "";
}

/// <summary>Met at random, with a probability that grows until it is met.</summary>
public class BuffJudgeProbability(BuffJudgeProbabilityCA ca) : BuffJudge(ca)
{
    private long _judgeRateSN;

    public new BuffJudgeProbabilityCA ca => (BuffJudgeProbabilityCA)base.ca;

    public override void CountSkillParam() => _judgeRateSN = ParamOr(ca.judgeRateTag, ca.judgeRate_SN);

    protected override bool IsMet(IBuffSystem holder)
    {
        var luckSN = snapshot!.GetSkillParamSN("Luck");
        var rateSN = _judgeRateSN + ca.luckType switch { "AddLuck" => luckSN, "ReduceLuck" => -luckSN, _ => 0 };
        return Partner.Manager<BattleControlManager>().PRDRandom(rateSN, ca.id);
    }
}

/// <summary>The record of a probability.</summary>
public class BuffJudgeProbabilityCA : BuffBaseCA
{
    [Property("概率")] public long judgeRate_SN = 1000;
    [Property("概率标签")] public string judgeRateTag = "";
    [Choice<Enum_Buff.LuckType>("幸运类型")] public string luckType = nameof(Enum_Buff.LuckType.AddLuck);
}
