/// <summary>A moment at which a ray hits.</summary>
public class BulletLaserFVO
{
    public int hitFrame;
}
