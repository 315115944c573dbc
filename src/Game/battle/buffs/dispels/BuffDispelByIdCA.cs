/// <summary>The record of a dispel of one buff.</summary>
public class BuffDispelByIdCA : BuffDispelBaseCA
{
    public FactoryOrder targetBuffId = new();
    public bool isTriggerDispelEffect;
}
