/// <summary>Sets a unit's hit points. That is neither a hit nor a heal.</summary>
public class BuffSetHp(BuffSetHpCA ca) : BuffBase(ca)
{
    public new BuffSetHpCA ca = ca;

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
