/// <summary>Asks whether the action is a critical one.</summary>
public class BuffJudgeCrit(BuffJudgeCritCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => snapshot!.isCrit;
}

/// <summary>The record of a question about critical hits.</summary>
public class BuffJudgeCritCA : BuffBaseCA;

/// <summary>Asks whether the buff comes from a skill.</summary>
public class BuffJudgeSkill(BuffJudgeSkillCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => isSkill;
}

/// <summary>The record of a question about skills.</summary>
public class BuffJudgeSkillCA : BuffBaseCA;

/// <summary>Asks for the kind of the hit.</summary>
public class BuffJudgeDamageType(BuffJudgeDamageTypeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeDamageTypeCA ca => (BuffJudgeDamageTypeCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => snapshot!.damageType == ca.damageType;
}

/// <summary>The record of a question about the kind of a hit.</summary>
public class BuffJudgeDamageTypeCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageType>("伤害类型")] public string damageType = nameof(Enum_Buff.DamageType.Magic);
}

/// <summary>Asks how many whole points of energy its holder's side has.</summary>
public class BuffJudgeCost(BuffJudgeCostCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeCostCA ca => (BuffJudgeCostCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.skillRateTag, ca.compareValue_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        Comparison.HoldsOrGreater(ca.judgeType, Partner.Manager<BattleControlManager>().GetCurAllCostSN(holder.GetTeamNO()), value_SN);
}

/// <summary>The record of a question about energy.</summary>
public class BuffJudgeCostCA : BuffBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较费用")] public long compareValue_SN = 10000;
    [Property("比较费用标签")] public string skillRateTag = "";
}

/// <summary>Asks how fast the player's side gets its energy.</summary>
public class BuffJudgeCostRestore(BuffJudgeCostRestoreCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCostRestoreCA ca => (BuffJudgeCostRestoreCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.HoldsForCostRestore(ca.judgeType, ca.compareValue_SN, ca.compareWithTeamData);
}

/// <summary>The record of a question about how fast energy is gained.</summary>
public class BuffJudgeCostRestoreCA : BuffBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较回费速率")] public long compareValue_SN;

    /// <summary>Compares with the rates of the crew together, not with the number.</summary>
    [Property("是否与小队初始值比较")] public bool compareWithTeamData;
}
