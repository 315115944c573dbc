/// <summary>A weapon of the player. One shot may fire many bullets in several directions.</summary>
public class Weapon(CABase ca) : Product(ca)
{
    protected const int PlainBullet = 71000007, Beam = 71000008, Grenade = 71000009;
    private const float Gap = 0.8f, Fan = 10;

    public new AdvWeaponCA ca => (AdvWeaponCA)base.ca;

    public float speed = 20;
    public int bulletMax = 6;
    public int curBullet = 6;
    public SceneObject? go_bullet;
    public AdvPlayer master = null!;
    public AdvBulletFactory advBulletFactory = null!;

    protected AttackMode Mode => master.attackMode;

    public virtual bool isLoop() => false;

    public virtual string GetWeaponPath() => ca.modelUrl;

    public virtual string GetWeaponAni() => ca.animeUrl;

    public virtual void Init(AdvPlayer player) => (master, advBulletFactory) = (player, Partner.Factory<AdvBulletFactory>());

    public virtual void Attack()
    {
        for (var side = -master.sideCnt; side <= master.sideCnt; side++)
            if (side != 0)
                InitBullet(Vector3.Zero, new(0, Fan * side, 0));
            else
                FireRows();
    }

    public virtual AdvBullet GetBullet()
    {
        var bullet = (AdvBullet)advBulletFactory.Produce(PlainBullet)!;
        bullet.ctrl!.player = true;
        return bullet;
    }

    public virtual void InitBullet(Vector3 pos, Vector3 rot)
    {
        var bullet = GetBullet();
        PutAtMuzzle(bullet.view!, pos, rot);
        SetBulletData(bullet.ctrl!);
    }

    public virtual void SetBulletData(Bullet bullet) => Launch(bullet, master.GetDamage(), speed);

    /// <summary>Seconds between two shots.</summary>
    public virtual float GetDelateTime() => 1;

    public virtual void Stop() { }

    protected int DamageOf(int[] levels) => levels[Math.Clamp(Mode.gunLv, 0, levels.Length - 1)];

    protected void Launch(Bullet bullet, float damage, float speed)
    {
        (bullet.damage, bullet.player, bullet.isRemote) = (damage, true, enHitType.remote);
        (bullet.maxRef, bullet.maxResearch, bullet.throughTime) = (Mode.remoteRef, Mode.maxResearch, Mode.throughTime);
        bullet.sp = speed;
        if (Alive(bullet.rigid))
            bullet.rigid.Velocity = bullet.Owner.Forward * speed;
        bullet.Init();
    }

    protected void PutAtMuzzle(SceneObject view, Vector3 pos, Vector3 rot)
    {
        var muzzle = Mode.firePoint ?? master.Owner;
        view.SetParent(null);
        (view.Position, view.Rotation) = (muzzle.Position, muzzle.Rotation);
        Offset(view, pos, rot);
    }

    protected static void Offset(SceneObject view, Vector3 pos, Vector3 rot)
    {
        view.LocalEulerAngles += rot;
        view.LocalPosition += pos;
    }

    private static float Middle(int count) => count * 0.5f - 0.5f;

    private void FireRows()
    {
        // An odd row begins in the middle, so that one bullet always goes straight.
        var middle = master.midCnt > 0 && master.midCnt % 2 == 0 ? Middle(master.midCnt) : 0;
        for (var index = 0; index < master.midCnt; index++)
            InitBullet(new((index - middle) * Gap, 0, 0), Vector3.Zero);
        for (var index = 0; index < master.backCnt; index++)
            InitBullet(new((index - Middle(master.backCnt)) * Gap, 0, 0), new(0, 180, 0));
        for (var index = 0; index < master.lrCnt; index++)
            foreach (var turn in (ReadOnlySpan<int>)[90, -90])
                InitBullet(new((index - Middle(master.lrCnt)) * Gap, 0, 0), new(0, turn, 0));
    }
}
