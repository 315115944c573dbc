/// <summary>A ray drawn from a unit.</summary>
public class BulletLaser : BulletBase
{
    public BulletLaser(BulletBaseCA ca) : base(ca) { }
}
