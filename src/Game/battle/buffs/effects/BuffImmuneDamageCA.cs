/// <summary>The record of an immunity to damage.</summary>
public class BuffImmuneDamageCA : BuffSustainCA
{
    public bool isShowImmune;
}
