/// <summary>Changes its holder's attributes while the holder has another buff.</summary>
public class BuffAddAttributeByBuffId(BuffAddAttributeByBuffIdCA ca) : BuffSustain(ca, "AddAttributeByBuffId")
{
    private bool _isAddAttribute;
    private int _level;

    public new BuffAddAttributeByBuffIdCA ca => (BuffAddAttributeByBuffIdCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (_isAddAttribute, _level) = (false, 0);
    }

    /// <summary>Called when a buff of the holder has begun, or is about to end.</summary>
    public void AddAttribute(bool isAddAttribute)
    {
        if (IsEnd || target is null || _isAddAttribute == isAddAttribute)
            return;
        // Added attributes are removed even if the other buff has already ended.
        if (isAddAttribute)
        {
            if (target.buffSystem.GetSpecifiedBuff(ca.buff.id) is not { } present)
                return;
            _level = present.Level;
        }
        _isAddAttribute = isAddAttribute;
        foreach (var row in ca.attributeList)
            if (row.level == _level)
                target.property.AddAttributeTimes(row.value_SN, row.attributeType, row.numberType, isAddAttribute ? 1 : -1);
    }
}

/// <summary>The record of attributes that depend on another buff.</summary>
public class BuffAddAttributeByBuffIdCA : BuffSustainCA
{
    [Reference<BuffFactory>("指定buff")] public FactoryOrder buff = new();
    [Property("属性列表", Columns = "attributeType")] public List<BuffAddAttributeByBuffIdFVO> attributeList = [];
}

/// <summary>An attribute that is added at one level of the other buff.</summary>
public class BuffAddAttributeByBuffIdFVO
{
    [Choice<Enum_Unit.AttributeType, Enum_Unit.TeamAttritebuteType>("属性类型")] public string attributeType = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeNumType>("值类型")] public string numberType = nameof(Enum_Unit.AttributeNumType.Number);
    [Property("属性值")] public long value_SN;
    [Property("层数")] public int level;
}
