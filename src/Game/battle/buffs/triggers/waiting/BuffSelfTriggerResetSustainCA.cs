/// <summary>The record of a buff that answers another one later.</summary>
public class BuffSelfTriggerResetSustainCA : BuffSustainCA
{
    public FactoryOrder targetBuff = new();
    public int frame;
    public FactoryOrder backtrackBuff = new();
}
