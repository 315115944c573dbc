/// <summary>Nothing is seen of the bullet but what it leaves behind.</summary>
public class BulletViewInvisible : BulletView
{
    public BulletViewInvisible(BulletViewCA ca) : base(ca) { }
}
