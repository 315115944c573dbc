/// <summary>What is heard from a frame of a state on.</summary>
public class StateSoundFVO
{
    public long triggerTime_SN;
    public int triggerFrame;
    public FactoryOrder soundId = new();
}
