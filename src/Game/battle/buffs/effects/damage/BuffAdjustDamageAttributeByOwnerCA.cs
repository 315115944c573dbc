/// <summary>The record of other numbers for hits by those who hold a buff.</summary>
public class BuffAdjustDamageAttributeByOwnerCA : BuffAdjustDamageAttributeBaseCA
{
    public FactoryOrder buff = new();
}
