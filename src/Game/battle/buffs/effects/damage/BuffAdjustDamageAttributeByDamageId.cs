/// <summary>For the hits of one record.</summary>
public class BuffAdjustDamageAttributeByDamageId(BuffAdjustDamageAttributeByDamageIdCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByDamageIdCA ca = ca;

    public override bool Compare(BuffDamage damage) => damage.ca.id == ca.buff.id;
}
