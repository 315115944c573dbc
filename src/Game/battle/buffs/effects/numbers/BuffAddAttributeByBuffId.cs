/// <summary>Changes its holder's numbers while another buff is there.</summary>
public class BuffAddAttributeByBuffId(BuffAddAttributeByBuffIdCA ca) : BuffSustain(ca, "AddAttributeByBuffId")
{
    public new BuffAddAttributeByBuffIdCA ca = ca;

    private bool _isAddAttribute;
    private int _level;

    public override void InitParams()
    {
        base.InitParams();
        (_isAddAttribute, _level) = (false, 0);
    }

    /// <summary>A buff of the holder has begun, or is about to end.</summary>
    public void AddAttribute(bool isAddAttribute)
    {
        if (target is null || _isAddAttribute == isAddAttribute || target.buffSystem.GetSpecifiedBuff(ca.buff.id) is not { } present)
            return;
        _isAddAttribute = isAddAttribute;
        if (isAddAttribute)
            _level = present.Level;
        foreach (var row in ca.attributeList)
            if (row.level == _level)
                target.property.AddAttributeBase(isAddAttribute ? row.value_SN : -row.value_SN, row.attributeType, row.numberType);
    }
}
