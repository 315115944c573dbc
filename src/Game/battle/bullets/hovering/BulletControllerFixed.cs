/// <summary>A ring that doesn't rotate: each bullet takes the first free slot.</summary>
public class BulletControllerFixed : BulletControllerBase
{
    public BulletControllerFixed(BulletControllerFixedCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        for (var index = 0; index < ca.maxCount; index++)
            _bulletControllerList.Add(new() { angleSN = Wrap(OriginSN + Round * index / ca.maxCount) });
    }

    public override bool AddBullet(BulletSuspend bullet)
    {
        foreach (var slot in _bulletControllerList)
        {
            if (!slot.GetIsEmpty())
                continue;
            slot.Add(bullet, PlaceAt(slot.angleSN));
            return false;
        }
        return RefuseBullet(bullet);
    }

    public override void RemoveBullet(bool isActive) => ClearAllBullet(isActive);

    public override void RemoveBullet(BulletSuspend bullet, bool isActive) => _bulletControllerList.Find(slot => slot.IsTargetBullet(bullet))?.Active(isActive);

    public override void ActiveNumberOfBullet(int count)
    {
        if (count >= _bulletControllerList.Count)
            ClearAllBullet(true);
        else
            for (var index = 0; index < _bulletControllerList.Count && count > 0; index++)
                if (_bulletControllerList[index].Active(true))
                    count--;
    }
}

/// <summary>The record of a ring that doesn't rotate.</summary>
public class BulletControllerFixedCA : BulletControllerBaseCA;
