/// <summary>A weapon of a foe. It counts its own steps while it attacks.</summary>
public class EnemyWeaponBase(CABase ca) : Product(ca)
{
    private bool _isAttackMode;

    public new EnemyWeaponCA ca => (EnemyWeaponCA)base.ca;

    /// <summary>Bullets or spawns left in this attack.</summary>
    public int curBullet;

    /// <summary>Attacks left before the foe changes its weapon; -1 is unlimited.</summary>
    public int clipNum;

    public AdvBulletFactory advBulletFactory = null!;

    /// <summary>The foe's muzzle, if it has one.</summary>
    public SceneObject? tran_shoot;

    /// <summary>The position and rotation of a spawned weapon.</summary>
    public Vector3 pos, rot;

    public Enemy master = null!;
    public AdvPlayer? target;
    public SoundManager? soundManager;

    /// <summary>Whether another weapon or a bullet has spawned it: no foe holds it, and it is recycled after its last attack.</summary>
    public bool isSample;

    public bool isAttackMode
    {
        get => _isAttackMode;
        set
        {
            _isAttackMode = value;
            if (value && ca.isAtkStopMove)
                master.movePart?.Stop();
        }
    }

    /// <summary>The damage of one hit.</summary>
    protected int Damage => (int)MathF.Ceiling((float)(master.size * ca.damage * master.ca!.atkCoe));

    public override void Init()
    {
        base.Init();
        advBulletFactory = Partner.Factory<AdvBulletFactory>();
        soundManager = Partner.ManagerOrNone<SoundManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, RunStep);
    }

    /// <summary>Starts an attack; false while another one or the cooldown lasts.</summary>
    public virtual bool Attack() => true;

    public virtual AdvBullet? UseBullet()
    {
        curBullet--;
        return null;
    }

    public bool CheckClip() => clipNum is > 0 or -1;

    public void CheckRecycle()
    {
        if (isSample && !CheckClip())
            Recycle();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        _isAttackMode = false;
    }

    protected virtual void Step() { }

    protected void EndAttack()
    {
        _isAttackMode = false;
        if (clipNum > 0)
            clipNum--;
    }

    /// <summary>Creates a bullet that doesn't move by itself.</summary>
    protected AdvBullet MakeStanding(int id)
    {
        curBullet--;
        var bullet = (AdvBullet)advBulletFactory.Produce(id)!;
        var flight = bullet.ctrl!;
        (flight.throughTime, flight.time, flight.distance) = (9999, 9999, 9999);
        if (Alive(flight.rigid))
            flight.rigid.Velocity = Vector3.Zero;
        bullet.master = master;
        return bullet;
    }

    private void RunStep()
    {
        var wasAttacking = _isAttackMode;
        Step();
        if (wasAttacking && !_isAttackMode)
            CheckRecycle();
    }
}
