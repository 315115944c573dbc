/// <summary>Adds time to the buffs of one group that its holder has now.</summary>
public class BuffAdjustSustainTimeByBuffType(BuffAdjustSustainTimeByBuffTypeCA ca) : BuffBase(ca)
{
    private int frame;

    public new BuffAdjustSustainTimeByBuffTypeCA ca => (BuffAdjustSustainTimeByBuffTypeCA)base.ca;

    public override void CountSkillParam()
    {
        frame = SafeMath.SafeNumberToInt(ParamOr(ca.customTag, SafeMath.IntToSafeNumber(ca.frame)));
        frame = ca.isAddTime ? frame : -frame;
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        foreach (var buff in new BuffWalk(target.buffSystem.GetBuffLink(), isLiveOnly: false))
            if (buff.ca.buffTypeFO.id == ca.buffType.id)
                buff.CurrentFrame += frame;
        return 0;
    }
}

/// <summary>The record of time for buffs of one group.</summary>
public class BuffAdjustSustainTimeByBuffTypeCA : BuffBaseCA
{
    public int frame;
    public string customTag = "";
    public FactoryOrder buffType = new();
    public bool isAddTime;
}

/// <summary>Changes how long buffs of one group last.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustain(BuffAdjustSustainTimeByBuffTypeSustainCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByBuffTypeSustainCA ca => (BuffAdjustSustainTimeByBuffTypeSustainCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.ca.buffTypeFO.id == ca.buffType.id;
}

/// <summary>The record of a change to how long buffs of one group last.</summary>
public class BuffAdjustSustainTimeByBuffTypeSustainCA : BuffAdjustSustainBaseCA
{
    public FactoryOrder buffType = new();
}

/// <summary>Changes how long buffs of one record last.</summary>
public class BuffAdjustSustainTimeById(BuffAdjustSustainTimeByIdCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByIdCA ca => (BuffAdjustSustainTimeByIdCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.ca.id == ca.buff.id;
}

/// <summary>The record of a change to how long buffs of one record last.</summary>
public class BuffAdjustSustainTimeByIdCA : BuffAdjustSustainBaseCA
{
    public FactoryOrder buff = new();
}

/// <summary>Changes how long buffs of one effect type last.</summary>
public class BuffAdjustSustainTimeByType(BuffAdjustSustainTimeByTypeCA ca) : BuffAdjustSustainBase(ca)
{
    public new BuffAdjustSustainTimeByTypeCA ca => (BuffAdjustSustainTimeByTypeCA)base.ca;

    public override bool Compare(BuffSustain buff) => buff.effectType == ca.buffType;
}

/// <summary>The record of a change to how long buffs of one effect type last.</summary>
public class BuffAdjustSustainTimeByTypeCA : BuffAdjustSustainBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.SpecialEffect"/>.</summary>
    public string buffType = "";
}
