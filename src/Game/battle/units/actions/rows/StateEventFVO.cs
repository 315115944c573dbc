/// <summary>What happens at a frame of a state, and where.</summary>
public class StateEventFVO
{
    public int triggerFrame;
    public long triggerTime_SN;
    public FactoryOrder frameEventId = new();
    public long x_SN;
    public long y_SN;
    public long wHalf_SN;
    public long hHalf_SN;
}
