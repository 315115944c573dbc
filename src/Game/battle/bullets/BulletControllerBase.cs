/// <summary>Keeps the bullets that hover around a unit.</summary>
public class BulletControllerBase : Product
{
    public Unit? owner;

    public BulletControllerBase(CABase ca) : base(ca) { }

    /// <summary>Lets so many of the bullets fire.</summary>
    public virtual void ActiveNumberOfBullet(int count) { }

    public virtual void ClearAllBullet(bool isActive) { }
}
