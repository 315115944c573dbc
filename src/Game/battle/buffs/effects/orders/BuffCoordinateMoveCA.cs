/// <summary>The record of a drift: how fast, and how much that differs.</summary>
public class BuffCoordinateMoveCA : BuffSustainCA
{
    public long speedX_SN;
    public long randomX_SN;
    public long speedY_SN;
    public long randomY_SN;
    public long speedZ_SN;
    public long randomZ_SN;
}
