/// <summary>Compares the level of one of its holder's buffs.</summary>
public class BuffJudgeBuffLevel(BuffJudgeBuffLevelCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffLevelCA ca => (BuffJudgeBuffLevelCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        holder is Unit unit && Comparison.Holds(ca.judgeType, unit.buffSystem.GetBuffLevel(ca.judgeBuffId.id), ca.judgeLevel);
}

/// <summary>The record of a condition on the level of a buff.</summary>
public class BuffJudgeBuffLevelCA : BuffBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder judgeBuffId = new();
    [Property("指定等级")] public int judgeLevel;
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
}

/// <summary>Compares how many buffs of a list its holder has.</summary>
public class BuffJudgeBuffList(BuffJudgeBuffListCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffListCA ca => (BuffJudgeBuffListCA)base.ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        var found = 0;
        foreach (var row in ca.buffList)
            found += holder.buffSystem.GetSpecifiedBuff(row.buffId.id) is null ? 0 : 1;
        return Comparison.Holds(ca.compareType, found, ca.num);
    }
}

/// <summary>The record of a condition on a list of buffs.</summary>
public class BuffJudgeBuffListCA : BuffBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.DotEffectShowDetail))]
    [Property("buff列表", Columns = "buffId")] public List<BuffJudgeBuffListFVO> buffList = [];

    [Choice<Enum_Buff.JudgeType>("判断条件")] public string compareType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("数量")] public int num;
}

/// <summary>A buff of such a list.</summary>
public class BuffJudgeBuffListFVO
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buffId = new();
}

/// <summary>Checks whether its holder has a buff of a group.</summary>
public class BuffJudgeBuffType(BuffJudgeBuffTypeCA ca) : BuffJudge(ca)
{
    public new BuffJudgeBuffTypeCA ca => (BuffJudgeBuffTypeCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => holder is Unit unit && unit.buffSystem.GetBuffByBuffType(ca.buffTypeFO.id) is not null;
}

/// <summary>The record of a condition on a group of buffs.</summary>
public class BuffJudgeBuffTypeCA : BuffBaseCA
{
    [Reference<BuffTypeFactory>("指定buff类型")] public FactoryOrder buffTypeFO = new();
}

/// <summary>Checks whether its holder has a debuff that can be dispelled.</summary>
public class BuffJudgeTargetHasDebuff(BuffJudgeTargetHasDebuffCA ca) : BuffJudge(ca)
{
    protected override bool IsMet(IBuffSystem holder)
    {
        foreach (var buff in new BuffWalk(holder.buffSystem.GetBuffLink(), isLiveOnly: false))
            if (buff.ca.baseEffect == nameof(Enum_Buff.BaseEffect.NegativeEffect))
                return true;
        return false;
    }
}

/// <summary>The record of a condition on debuffs.</summary>
public class BuffJudgeTargetHasDebuffCA : BuffBaseCA;

/// <summary>Compares the level of a buff that its holder's side has as a whole.</summary>
public class BuffJudgeTeamBuffLevel(BuffJudgeTeamBuffLevelCA ca) : BuffJudge(ca)
{
    public new BuffJudgeTeamBuffLevelCA ca => (BuffJudgeTeamBuffLevelCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) =>
        Comparison.Holds(ca.judgeType, TeamOf(holder)?.buffSystem.GetBuffLevel(ca.buff.id) ?? 0, ca.level);
}

/// <summary>The record of a condition on a side's buff.</summary>
public class BuffJudgeTeamBuffLevelCA : BuffBaseCA
{
    [Reference<BuffFactory>("小队buff")] public FactoryOrder buff = new();
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("层级")] public int level;
}

/// <summary>Checks a tag: whether a unit has it, or how many times the action has stored it.</summary>
public class BuffJudgeTag(BuffJudgeTagCA ca) : BuffJudge(ca)
{
    public new BuffJudgeTagCA ca => (BuffJudgeTagCA)base.ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.Holds(ca.judgeType, CountTags(holder), ca.judgeTagNum);

    private int CountTags(IBuffSystem holder)
    {
        if (holder is not Unit unit)
            return ca.judgeTagId.GetCA<TagCA>() is { } tag ? SafeMath.SafeNumberToInt(snapshot!.GetValueSN(tag.tagName, false)) : 0;
        foreach (var row in unit.ca.tagList)
            if (row.tagId.id == ca.judgeTagId.id)
                return 1;
        return 0;
    }
}

/// <summary>The record of a condition on a tag.</summary>
public class BuffJudgeTagCA : BuffBaseCA
{
    [Reference<TagFactory>("标签")] public FactoryOrder judgeTagId = new();
    [Property("标签数量")] public int judgeTagNum;
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
}
