/// <summary>A grenade.</summary>
public class AdvParabolaBullet(CABase ca) : AdvBullet(ca)
{
    public new AdvParabolaBulletCA ca => (AdvParabolaBulletCA)base.ca;

    public Grenade? grenade;

    public override void InitBase()
    {
        soundManager = Partner.ManagerOrNone<SoundManager>();
        if (!Alive(view))
        {
            view = Arena.Show(ca.modelUrl, this);
            grenade = view.GetOrAdd<Grenade>();
            (grenade.OnHit, grenade.OnDestory) = (OnHit, End);
        }
        view.SetActive(true);
    }

    public override void SetBulletData(int damage)
    {
        (grenade!.distance, grenade.damage, grenade.isOver) = (Bullet.Endless, damage, false);
        (grenade.speed, grenade.gravi) = ((float)ca.speed, (float)ca.height);
        view!.SetParent(null);
    }
}

/// <summary>A grenade that flies in an arc and explodes on the ground.</summary>
public class AdvParabolaBulletCA : AdvBulletCA
{
    [Obsolete, Property("落地后的攻击范围，单位为米，-1为不造成范围伤害")] public double aoeRange;

    /// <summary>Upward speed at the start, as a multiple of the forward speed.</summary>
    [Property("飞行高度")] public double height;
}
