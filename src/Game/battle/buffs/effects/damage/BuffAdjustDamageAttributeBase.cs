/// <summary>Changes the numbers with which certain hits are worked out.</summary>
public class BuffAdjustDamageAttributeBase(BuffAdjustDamageAttributeBaseCA ca) : BuffSustain(ca, "AdjustAttribute")
{
    public new BuffAdjustDamageAttributeBaseCA ca = ca;

    public void AdjustAttribute(BuffDamage damage)
    {
        if (damage.GetSnapshot() is not { isAdjustOnlyOne: true } values || !Compare(damage))
            return;
        foreach (var row in ca.attributeList)
            values.AddAttributeBase(ParamOr(row.tag, row.value_SN), row.attributeType, row.numberType);
    }

    /// <summary>Whether the hit is one of those.</summary>
    public virtual bool Compare(BuffDamage damage) => false;
}
