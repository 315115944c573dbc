/// <summary>Changes the remaining time of its holder's current buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffType(BuffAdjustSustainTimeByBuffTypeCA ca) : BuffBase(ca)
{
    private int _frame;

    public new BuffAdjustSustainTimeByBuffTypeCA ca => (BuffAdjustSustainTimeByBuffTypeCA)base.ca;

    public override void CountSkillParam()
    {
        _frame = SafeMath.SafeNumberToInt(ParamOr(ca.customTag, SafeMath.IntToSafeNumber(ca.frame)));
        _frame = ca.isAddTime ? _frame : -_frame;
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var buff in new BuffWalk(target.buffSystem.GetBuffLink(), isLiveOnly: false))
            if (buff.ca.buffTypeFO.id == ca.buffType.id)
                buff.CurrentFrame += _frame;
        return 0;
    }
}

/// <summary>The record of a change to the remaining time of buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffTypeCA : BuffBaseCA
{
    [Reference<BuffTypeFactory>("指定buff类型")] public FactoryOrder buffType = new();
    [Property("帧数")] public int frame;
    [Property("调整值标签")] public string customTag = "";
    [Property("增加时间|否则减少")] public bool isAddTime = true;
}

/// <summary>Changes the duration of buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustain(BuffAdjustSustainTimeByBuffTypeSustainCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByBuffTypeSustainCA ca => (BuffAdjustSustainTimeByBuffTypeSustainCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.ca.buffTypeFO.id == ca.buffType.id;
}

/// <summary>The record of a change to the duration of buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustainCA : BuffAdjustSustainBaseCA
{
    [Reference<BuffTypeFactory>("指定buff类型", After = nameof(value_SN))] public FactoryOrder buffType = new();
}

/// <summary>Changes the duration of buffs of one record.</summary>
public class BuffAdjustSustainTimeById(BuffAdjustSustainTimeByIdCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByIdCA ca => (BuffAdjustSustainTimeByIdCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.ca.id == ca.buff.id;
}

/// <summary>The record of a change to the duration of buffs of one record.</summary>
public class BuffAdjustSustainTimeByIdCA : BuffAdjustSustainBaseCA
{
    [BuffOf("指定buff", BuffFactory.Group.Amendable, After = nameof(value_SN))] public FactoryOrder buff = new();
}

/// <summary>Changes the duration of buffs of one effect type.</summary>
public class BuffAdjustSustainTimeByType(BuffAdjustSustainTimeByTypeCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByTypeCA ca => (BuffAdjustSustainTimeByTypeCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.effectType == ca.buffType;
}

/// <summary>The record of a change to the duration of buffs of one effect type.</summary>
public class BuffAdjustSustainTimeByTypeCA : BuffAdjustSustainBaseCA
{
    [Choice<Enum_Buff.SpecialEffect>("指定类型", After = nameof(value_SN))] public string buffType = nameof(Enum_Buff.SpecialEffect.Null);
}
