/// <summary>Changes the attributes from which certain hits are calculated.</summary>
public class BuffAdjustDamageAttributeBase(BuffAdjustDamageAttributeBaseCA ca) : BuffSustain(ca, "AdjustAttribute")
{
    public new BuffAdjustDamageAttributeBaseCA ca => (BuffAdjustDamageAttributeBaseCA)base.ca;

    public void AdjustAttribute(BuffDamage damage)
    {
        // Compare comes first: a judge runs for every hit, even if the attributes have already been changed.
        if (!Compare(damage) || damage.GetSnapshot() is not { isAdjustOnlyOne: true } values)
            return;
        foreach (var row in ca.attributeList)
            values.AddAttributeBase(ParamOr(row.tag, row.value_SN), row.attributeType, row.numberType);
    }

    /// <summary>Whether the change applies to a hit.</summary>
    public virtual bool Compare(BuffDamage damage) => false;
}

/// <summary>The record of changed attributes for hits.</summary>
public class BuffAdjustDamageAttributeBaseCA : BuffSustainCA
{
    [Property("属性列表", Columns = "attributeType")] public List<BuffAdjustDamageAttributeBaseFVO> attributeList = [];

    /// <summary>For hits by the holder, otherwise for hits on the holder.</summary>
    [Property("释放者")] public bool isAimSelfMakeDammage = true;
}

/// <summary>A changed attribute, and the amount of the change.</summary>
public class BuffAdjustDamageAttributeBaseFVO
{
    [Choice<Enum_Unit.AttributeType, Enum_Unit.TeamAttritebuteType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值标签")] public string tag = "";
    [Property("属性值")] public long value_SN;
}

/// <summary>For the hits of one record.</summary>
public class BuffAdjustDamageAttributeByDamageId(BuffAdjustDamageAttributeByDamageIdCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDamageIdCA ca => (BuffAdjustDamageAttributeByDamageIdCA)base.ca;

    public override bool Compare(BuffDamage damage) => damage.ca.id == ca.buff.id;
}

/// <summary>The record of changed attributes for hits of one record.</summary>
public class BuffAdjustDamageAttributeByDamageIdCA : BuffAdjustDamageAttributeBaseCA
{
    [Reference<BuffFactory>("指定伤害buff", "伤害")] public FactoryOrder buff = new();
}

/// <summary>For hits of one type.</summary>
public class BuffAdjustDamageAttributeByDamageType(BuffAdjustDamageAttributeByDamageTypeCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDamageTypeCA ca => (BuffAdjustDamageAttributeByDamageTypeCA)base.ca;

    public override bool Compare(BuffDamage damage) => damage.ca.type == ca.damageType;
}

/// <summary>The record of changed attributes for hits of one type.</summary>
public class BuffAdjustDamageAttributeByDamageTypeCA : BuffAdjustDamageAttributeBaseCA
{
    [Choice<Enum_Buff.DamageType>("伤害类型")] public string damageType = nameof(Enum_Buff.DamageType.Magic);
}

/// <summary>For hits from below or above a distance.</summary>
public class BuffAdjustDamageAttributeByDistance(BuffAdjustDamageAttributeByDistanceCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDistanceCA ca => (BuffAdjustDamageAttributeByDistanceCA)base.ca;

    public override bool Compare(BuffDamage damage) =>
        damage.owner is { } owner && damage.target is Unit hit && owner != hit && Comparison.HoldsOrGreater(ca.judgeType, Math.Abs(owner.x_SN - hit.x_SN), ca.distance_SN);
}

/// <summary>The record of changed attributes for hits by distance.</summary>
public class BuffAdjustDamageAttributeByDistanceCA : BuffAdjustDamageAttributeBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("距离")] public long distance_SN;
}

/// <summary>For hits by units that hold a certain buff.</summary>
public class BuffAdjustDamageAttributeByOwner(BuffAdjustDamageAttributeByOwnerCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByOwnerCA ca => (BuffAdjustDamageAttributeByOwnerCA)base.ca;

    public override bool Compare(BuffDamage damage) => damage.owner?.buffSystem.GetSpecifiedBuff(ca.buff.id) is not null;
}

/// <summary>The record of changed attributes for hits by units that hold a buff.</summary>
public class BuffAdjustDamageAttributeByOwnerCA : BuffAdjustDamageAttributeBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buff = new();
}

/// <summary>For hits on units that hold a certain buff.</summary>
public class BuffAdjustDamageAttributeByTarget(BuffAdjustDamageAttributeByTargetCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByTargetCA ca => (BuffAdjustDamageAttributeByTargetCA)base.ca;

    public override bool Compare(BuffDamage damage) => (damage.target as Unit)?.buffSystem.GetSpecifiedBuff(ca.buff.id) is not null;
}

/// <summary>The record of changed attributes for hits on units that hold a buff.</summary>
public class BuffAdjustDamageAttributeByTargetCA : BuffAdjustDamageAttributeBaseCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buff = new();
}

/// <summary>For hits that a judge accepts.</summary>
public class BuffAdjustDamageAttributeCombineJudgeBuff(BuffAdjustDamageAttributeCombineJudgeBuffCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeCombineJudgeBuffCA ca => (BuffAdjustDamageAttributeCombineJudgeBuffCA)base.ca;

    public override bool Compare(BuffDamage damage)
    {
        var asked = ca.tTarget == "Owner" ? damage.owner : damage.target;
        return asked is not null && Give(_buffFactory.Produce(
            ca.judgeBuff.id, damage.owner, damage.GetSnapshot(), damage.action, damage.target, damage.positionSN, damage.isSkill, damage.from, damage.fromUnitSID), asked) == 1;
    }
}

/// <summary>The record of changed attributes for hits that a judge accepts.</summary>
public class BuffAdjustDamageAttributeCombineJudgeBuffCA : BuffAdjustDamageAttributeBaseCA
{
    [BuffOf("指定判断buff", BuffFactory.Group.Question)] public FactoryOrder judgeBuff = new();

    /// <summary>The name of an <see cref="Enum_Buff.Target"/>: the unit that the judge examines.</summary>
    [Choice<Enum_Buff.Target>("buff作用目标")] public string tTarget = nameof(Enum_Buff.Target.Target);
}
