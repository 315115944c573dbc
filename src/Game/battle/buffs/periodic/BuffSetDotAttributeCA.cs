/// <summary>The record of what raises periodic buffs.</summary>
public class BuffSetDotAttributeCA : BuffSustainCA
{
    /// <summary>The name of an <see cref="Enum_Buff.DamageSource"/>.</summary>
    public string attributeType = "";

    /// <summary>The name of an <see cref="Enum_Unit.AttributeNumType"/>.</summary>
    public string numberType = "";

    public long number_SN;
    public FactoryOrder dotBuffId = new();
}
