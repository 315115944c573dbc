/// <summary>For hits of one type.</summary>
public class BuffAdjustDamageAttributeByDamageType(BuffAdjustDamageAttributeByDamageTypeCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDamageTypeCA ca = ca;

    public override bool Compare(BuffDamage damage) => damage.ca.type == ca.damageType;
}
