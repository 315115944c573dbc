/// <summary>An axe that is thrown.</summary>
public class FlyAxe(CABase ca) : Weapon(ca)
{
    private static readonly int[] DamageLv = [48, 56, 64, 72];

    public int distance = 500;

    public override AdvBullet GetBullet()
    {
        var axe = (AdvBullet)advBulletFactory.Produce(ca.bullet.id > 0 ? ca.bullet.id : PlainBullet)!;
        axe.ctrl!.player = true;
        return axe;
    }

    public override void SetBulletData(Bullet bullet)
    {
        bullet.distance = distance;
        Launch(bullet, DamageOf(DamageLv), speed);
    }
}
