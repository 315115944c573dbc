/// <summary>Fires other weapons at positions ahead of the foe or near the player.</summary>
public class EnemyPostionWeapon(CABase ca) : EnemyReleaseWeapon(ca)
{
    public new EnemyPostionWeaponCA ca => (EnemyPostionWeaponCA)base.ca;

    public EnemyWeaponFactory enemyWeaponFactory = null!;

    public override void Init()
    {
        base.Init();
        enemyWeaponFactory = Partner.Factory<EnemyWeaponFactory>();
    }

    public override AdvBullet? UseBullet() => MakeStanding(ca.bulletid.id);

    protected override void Release(int row, int place)
    {
        var weapon = (EnemyWeaponBase)enemyWeaponFactory.Produce(ca.bulletid.id)!;
        var self = master.Owner;
        var goal = target?.Owner.Position ?? self.Position;
        var isAimed = ca.genDistance == -1;
        var distance = place * ca.genLastOffsets + row * ca.newlineOffset + (isAimed ? Vector3.Distance(self.Position, goal) : ca.genDistance);
        (weapon.master, weapon.target, weapon.isSample) = (master, target, true);
        weapon.rot = new(0, ca.genAngle == -1 ? Arena.AngleTo(self, goal) : (float)ca.genAngle, 0);
        weapon.pos = self.Position + (isAimed ? (goal - self.Position).Normalized : self.Forward) * (float)distance;
        // The ground would hide the lower half of each shot.
        if (Alive(tran_shoot))
            weapon.pos.y = tran_shoot.Position.y;
        weapon.Attack();
    }
}

/// <summary>Fires other weapons at positions ahead of the foe or near the player.</summary>
public class EnemyPostionWeaponCA : EnemyReleaseWeaponCA
{
    /// <summary>A weapon of <see cref="EnemyWeaponFactory"/>.</summary>
    [Reference<AdvBulletFactory>("子弹id", After = nameof(audio))] public FactoryOrder bulletid = new();
}
