/// <summary>Asks about one of its holder's numbers.</summary>
public class BuffJudgeAttribute(BuffJudgeAttributeCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeAttributeCA ca => (BuffJudgeAttributeCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.valueTag, ca.value_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && Comparison.Holds(ca.judgeType, unit.property.GetValueSN(ca.attributeType), value_SN);
}

/// <summary>The record of a question about a number.</summary>
public class BuffJudgeAttributeCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeType"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType2"/>.</summary>
    public string judgeType = "";

    public long value_SN;
    public string valueTag = "";
}

/// <summary>Asks how a number of its owner compares with one of its holder.</summary>
public class BuffJudgeAttributeSelfAndTarget(BuffJudgeAttributeSelfAndTargetCA ca) : BuffJudge(ca)
{
    public new BuffJudgeAttributeSelfAndTargetCA ca => (BuffJudgeAttributeSelfAndTargetCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit unit && owner is not null
        && Comparison.Holds(ca.judgeType, owner.property.GetValueSN(ca.ownerAttributeType), unit.property.GetValueSN(ca.targetAttributeType));
}

/// <summary>The record of a question about two numbers.</summary>
public class BuffJudgeAttributeSelfAndTargetCA : BuffBaseCA
{
    public string ownerAttributeType = "";
    public string targetAttributeType = "";

    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";
}

/// <summary>Asks about the share of hit points that its holder has left.</summary>
public class BuffJudgeHpPrecent(BuffJudgeHpPrecentCA ca) : BuffJudge(ca)
{
    public new BuffJudgeHpPrecentCA ca => (BuffJudgeHpPrecentCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.Holds(ca.judgeType, holder.property.GetHpPercentSN(), ParamOr(ca.tag, ca.value_SN));
}

/// <summary>The record of a question about hit points.</summary>
public class BuffJudgeHpPrecentCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.JudgeType"/>.</summary>
    public string judgeType = "";

    public long value_SN;
    public string tag = "";
}

/// <summary>Asks for luck. The chance grows until it comes true.</summary>
public class BuffJudgeProbability(BuffJudgeProbabilityCA ca) : BuffJudge(ca)
{
    private long judgeRateSN;

    public new BuffJudgeProbabilityCA ca => (BuffJudgeProbabilityCA)base.ca;

    public override void CountSkillParam() => judgeRateSN = ParamOr(ca.judgeRateTag, ca.judgeRate_SN);

    protected override bool IsMet(IBuffSystem holder)
    {
        var luckSN = snapshot!.GetSkillParamSN("Luck");
        var rateSN = judgeRateSN + ca.luckType switch { "AddLuck" => luckSN, "ReduceLuck" => -luckSN, _ => 0 };
        return Partner.Manager<BattleControlManager>().PRDRandom(rateSN, ca.id);
    }
}

/// <summary>The record of a question of luck.</summary>
public class BuffJudgeProbabilityCA : BuffBaseCA
{
    public long judgeRate_SN;
    public string judgeRateTag = "";

    /// <summary>The name of an <see cref="Enum_Buff.LuckType"/>.</summary>
    public string luckType = "";
}
