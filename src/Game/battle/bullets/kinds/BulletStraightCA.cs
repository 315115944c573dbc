/// <summary>The record of a bullet that flies straight on.</summary>
public class BulletStraightCA : BulletBaseCA
{
    public long speedY_SN;
    public int durationFrame;
}
