/// <summary>Nothing softens magic on its holder.</summary>
public class BuffIgnoreMagicReduce(BuffIgnoreMagicReduceCA ca) : BuffSustain(ca, "IgnoreMagicReduce");

/// <summary>The record of magic that nothing softens.</summary>
public class BuffIgnoreMagicReduceCA : BuffSustainCA;

/// <summary>Nothing softens blows on its holder.</summary>
public class BuffIgnorePhysicalReduce(BuffIgnorePhysicalReduceCA ca) : BuffSustain(ca, "IgnorePhysicalReduce");

/// <summary>The record of blows that nothing softens.</summary>
public class BuffIgnorePhysicalReduceCA : BuffSustainCA;

/// <summary>No hit on its holder is worth more than this.</summary>
public class BuffTSetMaxDamage(BuffTSetMaxDamageCA ca) : BuffSustain(ca, "SetMaxDamage")
{
    public new BuffTSetMaxDamageCA ca => (BuffTSetMaxDamageCA)base.ca;

    public long GetValueSN()
    {
        if (target is null)
            return 0;
        if (ca.source == "FixedValue")
            return ParamOr(ca.skillRateTag, ca.skillRateFactorSN);
        var isCustom = ca.source == "CustomData";
        return Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, ca.skillRateFactorSN, snapshot!, isCustom, target, owner);
    }
}

/// <summary>The record of the most that a hit is worth.</summary>
public class BuffTSetMaxDamageCA : BuffSustainCA
{
    [Choice<Enum_Buff.DamageSource>("来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("技能倍率系数")] public long skillRateFactorSN = 10000;
    [Property("调整倍率标签")] public string skillRateTag = "";
}

/// <summary>Whoever has given the buff takes a share of its holder's hits.</summary>
public class BuffTakeDamage(BuffTakeDamageCA ca) : BuffSustain(ca, "TakeDamage")
{
    public new BuffTakeDamageCA ca => (BuffTakeDamageCA)base.ca;
}

/// <summary>The record of a share of another's hits.</summary>
public class BuffTakeDamageCA : BuffSustainCA
{
    [Property("承担百分比")] public long takeDamagePercent_SN;
}
