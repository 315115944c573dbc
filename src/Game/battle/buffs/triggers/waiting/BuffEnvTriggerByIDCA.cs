/// <summary>The record of buffs that come with zones on the ground.</summary>
public class BuffEnvTriggerByIDCA : BuffSustainCA
{
    public FactoryOrder env = new();
    public FactoryOrder addEnvBuff = new();
    public FactoryOrder removeEnvBuff = new();
}
