/// <summary>Removes levels from certain buffs of its holder, and stores their number for later buffs of the action.</summary>
public abstract class BuffDispelBase(BuffDispelBaseCA ca) : BuffBase(ca)
{
    public new BuffDispelBaseCA ca => (BuffDispelBaseCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddSnapshotValueSN(SafeMath.IntToSafeNumber(DispelFrom(target)), "DispelLevel", "Number");
        OnEnd();
        return 0;
    }

    /// <summary>Removes levels, and returns how many.</summary>
    protected abstract int DispelFrom(IBuffSystem holder);
}

/// <summary>The record of a dispel.</summary>
public class BuffDispelBaseCA : BuffBaseCA
{
    /// <summary>How many levels are removed.</summary>
    [Property("驱散层数", Except = BuffFactory.DispelByEffect)] public int dispelTime = 1;
}

/// <summary>Ends all of its holder's buffs that can be dispelled.</summary>
public class BuffDispelAllBuff(BuffDispelAllBuffCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddSnapshotValueSN(SafeMath.IntToSafeNumber(target.Dispel()), "DispelLevel", "Number");
        OnEnd();
        return 0;
    }
}

/// <summary>The record of a buff that ends all buffs.</summary>
public class BuffDispelAllBuffCA : BuffBaseCA;

/// <summary>Ends all good buffs, or all bad ones.</summary>
public class BuffDispelByBaseEffect(BuffDispelByBaseEffectCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByBaseEffectCA ca => (BuffDispelByBaseEffectCA)base.ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.DispelByBaseEffect(ca.targetEffect, ca.isIncludeCantDispel, ca.isTriggerDispelEffect);
}

/// <summary>The record of a buff that ends all good buffs, or all bad ones.</summary>
public class BuffDispelByBaseEffectCA : BuffDispelBaseCA
{
    [Choice<Enum_Buff.BaseEffect>("效果")] public string targetEffect = nameof(Enum_Buff.BaseEffect.OtherEffect);
    [Property("包含不可驱散")] public bool isIncludeCantDispel;
    [Property("触发驱散效果")] public bool isTriggerDispelEffect;
}

/// <summary>Removes levels from its holder's buff of a group.</summary>
public class BuffDispelByBuffType(BuffDispelByBuffTypeCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByBuffTypeCA ca => (BuffDispelByBuffTypeCA)base.ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.DispelByBuffType(ca.targetBuffTypeId.id, ca.dispelTime, ca.isTriggerDispelEffect);
}

/// <summary>The record of a dispel by group.</summary>
public class BuffDispelByBuffTypeCA : BuffDispelBaseCA
{
    [Reference<BuffTypeFactory>("buff类型", After = nameof(isNotChangePos))] public FactoryOrder targetBuffTypeId = new();
    [Property("触发驱散效果", After = nameof(dispelTime))] public bool isTriggerDispelEffect = true;
}

/// <summary>Removes levels from each buff of one record.</summary>
public class BuffDispelById(BuffDispelByIdCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByIdCA ca => (BuffDispelByIdCA)base.ca;

    protected override int DispelFrom(IBuffSystem holder)
    {
        var levels = 0;
        foreach (var buff in holder.buffSystem.Walk(isLiveOnly: true))
            if (buff.ca.id == ca.targetBuffId.id)
                levels += buff.Dispel(ca.dispelTime, ca.isTriggerDispelEffect);
        return levels;
    }
}

/// <summary>The record of a dispel of one buff.</summary>
public class BuffDispelByIdCA : BuffDispelBaseCA
{
    [Reference<BuffFactory>("指定buff", After = nameof(isNotChangePos))] public FactoryOrder targetBuffId = new();
    [Property("触发驱散效果", After = nameof(dispelTime))] public bool isTriggerDispelEffect = true;
}

/// <summary>Removes levels from each buff with matching tags.</summary>
public class BuffDispelByTag(BuffDispelByTagCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByTagCA ca => (BuffDispelByTagCA)base.ca;

    protected override int DispelFrom(IBuffSystem holder)
    {
        if (ca.targetTagIds.Count == 0)
            return 0;
        var levels = 0;
        var buffs = ca.isDispelCantDispel ? holder.buffSystem.Walk(isLiveOnly: true) : new BuffWalk(holder.buffSystem.GetBuffLink(), isLiveOnly: true);
        foreach (var buff in buffs)
            if (CompareTool.CardTagCompare(buff.ca.typeTagList, ca.targetTagIds, ca.judgeType, false))
                levels += buff.Dispel(ca.dispelTime, ca.isTriggerDispelEffect);
        return levels;
    }
}

/// <summary>The record of a dispel by tag.</summary>
public class BuffDispelByTagCA : BuffDispelBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId", After = nameof(isNotChangePos))] public List<CardTagFVO> targetTagIds = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string judgeType = nameof(Enum_Buff.CheckTagType.And);
    [Property("包含不可驱散")] public bool isDispelCantDispel = true;
    [Property("触发驱散效果", After = nameof(dispelTime))] public bool isTriggerDispelEffect = true;
}

/// <summary>Removes a total number of levels from the buffs of one effect type.</summary>
public class BuffDispelByType(BuffDispelByTypeCA ca) : BuffDispelBase(ca)
{
    public new BuffDispelByTypeCA ca => (BuffDispelByTypeCA)base.ca;

    protected override int DispelFrom(IBuffSystem holder) => holder.Dispel(ca.targetSpecialType, ca.dispelTime);
}

/// <summary>The record of a dispel by effect type.</summary>
public class BuffDispelByTypeCA : BuffDispelBaseCA
{
    [Choice<Enum_Buff.SpecialEffect>("特殊效果", After = nameof(isNotChangePos))] public string targetSpecialType = nameof(Enum_Buff.SpecialEffect.Null);
}
