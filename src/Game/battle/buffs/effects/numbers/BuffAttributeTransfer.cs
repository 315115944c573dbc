/// <summary>Adds a share of one of its holder's attributes to another one, and follows its changes.</summary>
public class BuffAttributeTransfer(BuffAttributeTransferCA ca) : BuffSustain(ca, "AttributeTransfer")
{
    private readonly List<long> _added = [];

    public new BuffAttributeTransferCA ca => (BuffAttributeTransferCA)base.ca;

    private bool IsExcluded => ca.source is "Atk" or "Def" or "HpMax" or "CurrentHp";

    public override void InitParams()
    {
        base.InitParams();
        _added.Clear();
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (IsExcluded)
            Dispel(levelMax, false);
        else if (target is Unit unit)
            Transfer(unit.property.GetValueSN(ca.source), ca.source);
        return 0;
    }

    /// <summary>Called when one of the holder's attributes has changed by an amount.</summary>
    public void Transfer(long amountSN, string attributeType)
    {
        if (IsEnd || attributeType != ca.source || target is null)
            return;
        var addedSN = SafeMath.Multiplication(amountSN, ca.percent_SN);
        _added.Add(addedSN);
        target.property.AddAttributeBase(addedSN, ca.target, "Number");
    }

    public override void OnEnd()
    {
        base.OnEnd();
        foreach (var addedSN in _added)
            target?.property.AddAttributeTimes(addedSN, ca.target, "Number", -1);
        _added.Clear();
    }
}

/// <summary>The record of an attribute of which a share is added to another one.</summary>
public class BuffAttributeTransferCA : BuffSustainCA
{
    [Choice<Enum_Unit.AttributeType>("源属性")] public string source = nameof(Enum_Unit.AttributeType.HpMax);
    [Choice<Enum_Unit.AttributeType>("目标属性")] public string target = nameof(Enum_Unit.AttributeType.HpMax);
    [Property("转化百分比")] public long percent_SN = 10000;
}
