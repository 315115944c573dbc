/// <summary>How high a unit is lifted from a frame on.</summary>
public class StateYFVO
{
    public int startFrame;
    public long offsetY_SN;
}
