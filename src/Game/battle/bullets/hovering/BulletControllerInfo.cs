/// <summary>One slot of a ring, and its bullet.</summary>
public class BulletControllerInfo
{
    /// <summary>The angle on the ring, in degrees × 10000.</summary>
    public long angleSN;

    private Held<BulletSuspend> _bulletSuspend;

    public bool GetIsEmpty() => _bulletSuspend.Product is null;

    public bool IsTargetBullet(BulletSuspend bullet) => _bulletSuspend.Product == bullet;

    /// <summary>Adds a bullet; if the slot is taken, the new bullet is recycled.</summary>
    public void Add(BulletSuspend bullet, PointSN place)
    {
        if (!GetIsEmpty())
        {
            bullet.Recycle();
            return;
        }
        _bulletSuspend = new(bullet);
        bullet.SetSuspendPos(place);
    }

    /// <summary>Removes the bullet; isActive makes it fire first. False if there is none.</summary>
    public bool Active(bool isActive)
    {
        var bullet = _bulletSuspend.Product;
        _bulletSuspend = default;
        bullet?.Active(isActive);
        return bullet is not null;
    }

    public void SetPos(PointSN place) => _bulletSuspend.Product?.SetSuspendPos(place);
}
