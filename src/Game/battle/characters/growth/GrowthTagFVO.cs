/// <summary>A parameter at one level.</summary>
public class GrowthTagFVO
{
    public long numSN;
}
