/// <summary>Keeps the bullets that hover around a unit.</summary>
public class BulletControllerBase : Product
{
    public Unit? owner;

    public BulletControllerBase(CABase ca) : base(ca) { }

    public virtual void ClearAllBullet(bool isActive) { }
}
