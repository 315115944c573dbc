/// <summary>The record of an immunity to the last hit.</summary>
public class BuffImmuneLethalDamageCA : BuffSustainCA
{
    public bool isShowImmuneDamage;
}
