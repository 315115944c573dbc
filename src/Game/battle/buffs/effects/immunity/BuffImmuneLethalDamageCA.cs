/// <summary>The record of an immunity to the last hit.</summary>
public class BuffImmuneLethalDamageCA : BuffSustainCA
{
    public FactoryOrder buff = new();
    public bool isShowImmuneDamage;
}
