/// <summary>Sets a unit's hit points directly, without a hit or a heal.</summary>
public class BuffSetHp(BuffSetHpCA ca) : BuffBase(ca)
{
    public new BuffSetHpCA ca => (BuffSetHpCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not Unit unit)
            return 0;
        var valueSN = ca.source == "CustomData" ? snapshot!.GetValueSN(ca.customDataTag, true) : ca.num_SN;
        var maxSN = unit.property.GetValueSN("HpMax");
        unit.property.SetAttributeBase(ca.type switch
        {
            "Number" => Math.Min(maxSN, valueSN),
            "Percent" => Math.Min(maxSN, SafeMath.Multiplication(valueSN, maxSN)),
            _ => 0,
        }, "CurrentHp", "Number");
        return 0;
    }
}

/// <summary>The record of a number of hit points.</summary>
public class BuffSetHpCA : BuffBaseCA
{
    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>: a number, or a share of the maximum.</summary>
    [Choice<Enum_Unit.AttributeNumType>("设置方式")] public string type = nameof(Enum_Unit.AttributeNumType.Number);

    [Property("数值")] public long num_SN;
    [Choice<Enum_Buff.DamageSource>("攻击来源")] public string source = nameof(Enum_Buff.DamageSource.CurrentHp);
    [Property("自定义数据标签")] public string customDataTag = "";
}
