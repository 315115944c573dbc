/// <summary>A bullet without a picture; only its trail is seen.</summary>
public class BulletViewInvisible : BulletView
{
    public BulletViewInvisible(BulletViewCA ca) : base(ca) { }
}
