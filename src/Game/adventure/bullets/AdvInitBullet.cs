/// <summary>Deals no damage itself, but fires an enemy weapon where it ends.</summary>
public class AdvInitBullet(CABase ca) : AdvBullet(ca)
{
    public new AdvInitBulletCA ca => (AdvInitBulletCA)base.ca;

    public override void SetBulletData(int damage) => base.SetBulletData(0);

    protected override void End()
    {
        if (isRecycled)
            return;
        if (master is Enemy enemy && Partner.Factory<EnemyWeaponFactory>().Produce(ca.weaponid.id) is EnemyWeaponBase weapon)
        {
            (weapon.master, weapon.target) = (enemy, enemy.c_player);
            (weapon.pos, weapon.rot, weapon.isSample) = (view!.Position, view.EulerAngles, true);
            weapon.Attack();
        }
        Recycle();
    }
}

/// <summary>A bullet that fires a weapon where it ends.</summary>
public class AdvInitBulletCA : AdvBulletCA
{
    [Reference<EnemyWeaponFactory>("使用武器id")] public FactoryOrder weaponid = new();
    [Obsolete, Property("显示武器外观")] public bool isShowView;
    [Obsolete, Property("开火时间")] public double delayFire;
}
