/// <summary>Throws grenades, some of them twice as strong.</summary>
public class Howitzer(CABase ca) : Weapon(ca)
{
    private static readonly int[] DamageLv = [60, 70, 80, 90];

    public int distance = 1000;

    public override string GetWeaponPath() => "Adv/weapon/howitzer";

    public override string GetWeaponAni() => "Adv/weapon/howitzer_ani";

    public override void InitBullet(Vector3 pos, Vector3 rot)
    {
        var bullet = (AdvParabolaBullet)advBulletFactory.Produce(Grenade)!;
        var damage = DamageOf(DamageLv);
        if (master.criticald <= KX.Basic.Random.Range(0, 100))
            damage *= 2;
        bullet.grenade!.player = true;
        bullet.SetBulletData(damage);
        PutAtMuzzle(bullet.view!, pos, rot);
    }
}
