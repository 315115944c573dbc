/// <summary>The record of an immunity to damage.</summary>
public class BuffImmuneDamageCA : BuffSustainCA
{
    public bool isImmuneOnlyOne;

    /// <summary>The answer comes with the hit's own numbers.</summary>
    public bool isFromSelf;

    public FactoryOrder buff = new();
    public bool isShowImmune;
}
