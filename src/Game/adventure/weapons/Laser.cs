/// <summary>A beam that chains from foe to foe.</summary>
public class LaserGun(CABase ca) : BeamWeapon(ca)
{
    public int damage = 6;
    public float detalTime = 0.1f;
    public int distance = 2000;

    public override string GetWeaponPath() => "Adv/weapon/leishe";

    public override string GetWeaponAni() => "Adv/weapon/laser_ani";

    protected override void Prepare(SceneObject beam)
    {
        var place = beam.Find("Ray") ?? beam;
        place.SetActive(true);
        var laser = place.GetOrAdd<LaserBullet>();
        laser.chainLaser ??= place.GetBelow<ChainLaser>();
        (laser.damage, laser.master) = (damage, master);
        if (Alive(laser.chainLaser))
            laser.chainLaser.maxResearch = Mode.maxResearch;
    }
}

/// <summary>Hurts the foes that its beam hits.</summary>
public class LaserBullet : BeamBullet
{
    public ChainLaser? chainLaser;
    public float damage = 4;

    public void GetHit(Enemy enemy)
    {
        if (nextPer)
            enemy.Hit(damage, enHitType.buff);
    }

    protected override void OnStarted()
    {
        chainLaser ??= Owner.GetBelow<ChainLaser>();
        if (Alive(chainLaser))
            chainLaser.action = GetHit;
    }

    protected override void OnFrame() => Pulse();
}
