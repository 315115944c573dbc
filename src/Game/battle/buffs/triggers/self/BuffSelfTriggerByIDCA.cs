/// <summary>The record of a buff that comes with another one.</summary>
public class BuffSelfTriggerByIDCA : BuffSelfTriggerBaseCA
{
    public FactoryOrder buff = new();

    /// <summary>Only buffs of the same owner count.</summary>
    public bool isSelf;
}
