/// <summary>The electric pistol that every run begins with.</summary>
public class ElePistol(CABase ca) : Weapon(ca)
{
    private static readonly int[] DamageLv = [6, 7, 8, 9];

    public int damage = 6;
    public float detalTime = 0.3f;
    public int distance = 100;

    public override string GetWeaponPath() => "Adv/weapon/shouqiang";

    public override float GetDelateTime() => detalTime;

    public override void SetBulletData(Bullet bullet)
    {
        bullet.distance = distance;
        Launch(bullet, DamageOf(DamageLv), speed);
    }
}

/// <summary>The weapon that every run begins with.</summary>
public class ElePistolCA : AdvWeaponCA
{
    [Obsolete, Property("基础伤害")] public int damage = 6;
    [Obsolete, Property("射击CD")] public double detalTime = 0.3;
    [Obsolete, Property("子弹飞行距离")] public int distance = 100;
    [Obsolete, Property("范围伤害")] public double aoe;
    [Obsolete, Property("子弹容量")] public int bulletTotal = 9999;
    [Counted] public List<int> damageLv = [6, 7, 8, 9];
}
