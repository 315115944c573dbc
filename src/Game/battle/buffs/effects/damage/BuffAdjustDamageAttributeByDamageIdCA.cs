/// <summary>The record of other numbers for one kind of hit.</summary>
public class BuffAdjustDamageAttributeByDamageIdCA : BuffAdjustDamageAttributeBaseCA
{
    public FactoryOrder buff = new();
}
