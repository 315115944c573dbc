/// <summary>Checks whether the action is a critical one.</summary>
public class BuffJudgeCrit(BuffJudgeCritCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => snapshot!.isCrit;
}

/// <summary>The record of a condition on critical hits.</summary>
public class BuffJudgeCritCA : BuffBaseCA;

/// <summary>Checks whether the buff was caused by a skill.</summary>
public class BuffJudgeSkill(BuffJudgeSkillCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder) => isSkill;
}

/// <summary>The record of a condition on skills.</summary>
public class BuffJudgeSkillCA : BuffBaseCA;

/// <summary>Checks the damage type of the hit.</summary>
public class BuffJudgeDamageType(BuffJudgeDamageTypeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeDamageTypeCA ca => (BuffJudgeDamageTypeCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => snapshot!.damageType == ca.damageType;
}

/// <summary>The record of a condition on a damage type.</summary>
public class BuffJudgeDamageTypeCA : BuffBaseCA
{
    [Choice<Enum_Buff.DamageType>("伤害类型")] public string damageType = nameof(Enum_Buff.DamageType.Magic);
}

/// <summary>Compares the whole points of energy that its holder's side has.</summary>
public class BuffJudgeCost(BuffJudgeCostCA ca) : BuffJudge(ca)
{
    public long value_SN;

    public new BuffJudgeCostCA ca => (BuffJudgeCostCA)base.ca;

    public override void CountSkillParam() => value_SN = ParamOr(ca.skillRateTag, ca.compareValue_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        Comparison.HoldsOrGreater(ca.judgeType, Partner.Manager<BattleControlManager>().GetCurAllCostSN(holder.GetTeamNO()), value_SN);
}

/// <summary>The record of a condition on energy.</summary>
public class BuffJudgeCostCA : BuffBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较费用")] public long compareValue_SN = 10000;
    [Property("比较费用标签")] public string skillRateTag = "";
}

/// <summary>Compares the energy regeneration of the player's side.</summary>
public class BuffJudgeCostRestore(BuffJudgeCostRestoreCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCostRestoreCA ca => (BuffJudgeCostRestoreCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.HoldsForCostRestore(ca.judgeType, ca.compareValue_SN, ca.compareWithTeamData);
}

/// <summary>The record of a condition on energy regeneration.</summary>
public class BuffJudgeCostRestoreCA : BuffBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("比较回费速率")] public long compareValue_SN;

    /// <summary>Compares with the sum of the crew's rates, not with the number.</summary>
    [Property("是否与小队初始值比较")] public bool compareWithTeamData;
}
