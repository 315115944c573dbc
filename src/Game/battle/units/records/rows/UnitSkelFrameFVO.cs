/// <summary>Where the root of a figure is at a frame.</summary>
public class UnitSkelFrameFVO
{
    public int keyFrame;
    public long x_SN;
    public long y_SN;
}
