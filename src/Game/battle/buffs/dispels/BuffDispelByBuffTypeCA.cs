/// <summary>The record of a dispel by group.</summary>
public class BuffDispelByBuffTypeCA : BuffDispelBaseCA
{
    public FactoryOrder targetBuffTypeId = new();
    public bool isTriggerDispelEffect;
}
