/// <summary>A rifle: slow, strong, and it reaches everywhere.</summary>
public class Snipe(CABase ca) : Weapon(ca)
{
    private const float BulletSpeed = 60;

    private static readonly int[] DamageLv = [30, 35, 40, 45];

    public float detalTime = 1;
    public int distance = 1500;

    public override string GetWeaponPath() => "Adv/Weapon/sniper";

    public override string GetWeaponAni() => "Adv/Weapon/spgun_ani";

    public override float GetDelateTime() => detalTime;

    public override void Attack()
    {
        base.Attack();
        CameraShaker.Inst?.shake();
    }

    public override void SetBulletData(Bullet bullet)
    {
        var aim = bullet.sp;
        bullet.distance = distance;
        Launch(bullet, DamageOf(DamageLv), BulletSpeed);
        bullet.sp = aim;
    }
}
