/// <summary>For hits on whoever holds a certain buff.</summary>
public class BuffAdjustDamageAttributeByTarget(BuffAdjustDamageAttributeByTargetCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByTargetCA ca = ca;

    public override bool Compare(BuffDamage damage) => (damage.target as Unit)?.buffSystem.GetSpecifiedBuff(ca.buff.id) is not null;
}
