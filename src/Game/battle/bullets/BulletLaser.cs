/// <summary>A ray drawn from a unit.</summary>
public class BulletLaser : Product
{
    public BulletLaser(CABase ca) : base(ca) { }
}
