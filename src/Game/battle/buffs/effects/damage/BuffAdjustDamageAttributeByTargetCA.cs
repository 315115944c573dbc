/// <summary>The record of other numbers for hits on those who hold a buff.</summary>
public class BuffAdjustDamageAttributeByTargetCA : BuffAdjustDamageAttributeBaseCA
{
    public FactoryOrder buff = new();
}
