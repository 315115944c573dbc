/// <summary>Disables its holder's reduction of magic damage.</summary>
public class BuffIgnoreMagicReduce(BuffIgnoreMagicReduceCA ca) : BuffSustain(ca, "IgnoreMagicReduce");

/// <summary>The record of a buff that ignores the reduction of magic damage.</summary>
public class BuffIgnoreMagicReduceCA : BuffSustainCA;

/// <summary>Disables its holder's reduction of physical damage.</summary>
public class BuffIgnorePhysicalReduce(BuffIgnorePhysicalReduceCA ca) : BuffSustain(ca, "IgnorePhysicalReduce");

/// <summary>The record of a buff that ignores the reduction of physical damage.</summary>
public class BuffIgnorePhysicalReduceCA : BuffSustainCA;

/// <summary>Caps the damage of each hit on its holder by a calculated value.</summary>
public class BuffTSetMaxDamage(BuffTSetMaxDamageCA ca) : BuffSustain(ca, "SetMaxDamage")
{
    public new BuffTSetMaxDamageCA ca => (BuffTSetMaxDamageCA)base.ca;

    public long GetValueSN() => target is null ? 0
        : ca.source == "FixedValue" ? ParamOr(ca.skillRateTag, ca.skillRateFactorSN)
        : Formula.GetValueSN(ca.source, ca.customDataTag, ca.skillRateFactorSN, snapshot!, target, owner);
}

/// <summary>The record of a calculated damage cap.</summary>
public class BuffTSetMaxDamageCA : BuffSustainCA
{
    [Choice<Enum_Buff.DamageSource>("来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("技能倍率系数")] public long skillRateFactorSN = 10000;
    [Property("调整倍率标签")] public string skillRateTag = "";
}

/// <summary>Redirects a share of its holder's damage to its owner.</summary>
public class BuffTakeDamage(BuffTakeDamageCA ca) : BuffSustain(ca, "TakeDamage")
{
    public new BuffTakeDamageCA ca => (BuffTakeDamageCA)base.ca;
}

/// <summary>The record of the share of damage that is redirected to the owner.</summary>
public class BuffTakeDamageCA : BuffSustainCA
{
    [Property("承担百分比")] public long takeDamagePercent_SN;
}
