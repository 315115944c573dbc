/// <summary>The record of other numbers for a type of hit.</summary>
public class BuffAdjustDamageAttributeByDamageTypeCA : BuffAdjustDamageAttributeBaseCA
{
    public string damageType = "";
}
