/// <summary>A ring that rotates; its bullets are always evenly spaced.</summary>
public class BulletControllerRotate(BulletControllerRotateCA ca) : BulletControllerBase(ca)
{
    private long _turnPerStepSN;

    public new BulletControllerRotateCA ca => (BulletControllerRotateCA)base.ca;

    public override void Init()
    {
        base.Init();
        var turn = ca.radius == 0 ? 0 : ca.speed / (ca.radius * GameSetting.Instance.fps) * 180 / Math.PI;
        _turnPerStepSN = SafeMath.DoubleToSafeNumber(ca.isForward ? turn : -turn);
    }

    public override void UpdatePrivate()
    {
        base.UpdatePrivate();
        for (var index = 0; index < _bulletControllerList.Count; index++)
        {
            var slot = _bulletControllerList[index];
            slot.angleSN = Wrap(slot.angleSN + _turnPerStepSN);
            slot.SetPos(PlaceAt(slot.angleSN));
        }
    }

    public override bool AddBullet(BulletSuspend bullet)
    {
        if (_bulletControllerList.Count >= ca.maxCount)
            return RefuseBullet(bullet);
        var slot = new BulletControllerInfo { angleSN = OriginSN };
        _bulletControllerList.Add(slot);
        Spread();
        slot.Add(bullet, PlaceAt(slot.angleSN));
        return false;
    }

    public override void RemoveBullet(bool isActive) => RemoveBullet(isActive, 0);

    public override void RemoveBullet(BulletSuspend bullet, bool isActive) => RemoveBullet(isActive, _bulletControllerList.FindIndex(slot => slot.IsTargetBullet(bullet)));

    public override void ActiveNumberOfBullet(int count)
    {
        if (count >= _bulletControllerList.Count)
            ClearAllBullet(true);
        else
            for (; count > 0; count--)
                RemoveBullet(true, 0);
    }

    public override void ClearAllBullet(bool isActive)
    {
        base.ClearAllBullet(isActive);
        _bulletControllerList.Clear();
    }

    private void RemoveBullet(bool isActive, int index)
    {
        if (index < 0 || index >= _bulletControllerList.Count)
            return;
        var slot = _bulletControllerList[index];
        _bulletControllerList.RemoveAt(index);
        Spread();
        slot.Active(isActive);
    }

    // Spaces the bullets evenly; the first one stays where it is.
    private void Spread()
    {
        for (var index = 1; index < _bulletControllerList.Count; index++)
            _bulletControllerList[index].angleSN = Wrap(_bulletControllerList[0].angleSN + Round * index / _bulletControllerList.Count);
    }
}

/// <summary>The record of a ring that rotates.</summary>
public class BulletControllerRotateCA : BulletControllerBaseCA
{
    /// <summary>The distance along the ring per second.</summary>
    [Property("速度每秒")] public double speed = 1;

    /// <summary>Rotates counter-clockwise.</summary>
    [Property("逆时针")] public bool isForward;
}
