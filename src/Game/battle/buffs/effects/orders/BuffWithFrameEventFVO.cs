/// <summary>One thing that happens, and where.</summary>
public class BuffWithFrameEventFVO
{
    public FactoryOrder frameEventId = new();
    public long x_SN;
    public long y_SN;
    public long wHalf_SN;
    public long hHalf_SN;
    public bool isUseTargetPosition;

    /// <summary>Where the card was seen that was played.</summary>
    public bool isUseCardViewPosition;
}
