/// <summary>The view of an invisible bullet, which can still have a trail.</summary>
public class BulletViewInvisible : BulletView
{
    public BulletViewInvisible(BulletViewCA ca) : base(ca) { }
}
