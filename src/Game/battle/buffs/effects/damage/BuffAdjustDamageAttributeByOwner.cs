/// <summary>For hits by whoever holds a certain buff.</summary>
public class BuffAdjustDamageAttributeByOwner(BuffAdjustDamageAttributeByOwnerCA ca) : BuffAdjustDamageAttributeBase(ca)
{
    public new BuffAdjustDamageAttributeByOwnerCA ca = ca;

    public override bool Compare(BuffDamage damage) => damage.owner?.buffSystem.GetSpecifiedBuff(ca.buff.id) is not null;
}
