/// <summary>Fires bullets: a whole volley at once, or one after the other.</summary>
public class EnemyNormalWeapon(CABase ca) : EnemyWeaponBase(ca)
{
    private int _cooldown = -1;

    public new EnemyNormalWeaponCA ca => (EnemyNormalWeaponCA)base.ca;

    public int per;
    public int bulletIndex;

    /// <summary>Cooldown in steps.</summary>
    public int cd { get => _cooldown; set => _cooldown = value; }

    public override void Init()
    {
        base.Init();
        clipNum = ca.clipMax;
    }

    public override bool Attack()
    {
        if (isAttackMode || cd > 0)
            return false;
        if (ca.animeLoop)
            master.ani?.SetBool("isSkill", true);
        master.ani?.PlayFromStart(ca.animeName);
        cd = ca.attackTotal;
        isAttackMode = true;
        curBullet = ca.bulletMax;
        master.LookAt((float)ca.fireShootDir);
        (per, bulletIndex) = (0, 0);
        if (ca.shootDeltaTime != 0)
            return true;
        PlaySound();
        for (var index = 0; index < ca.bulletCountEvery; index++)
            Fire(index);
        Finish();
        CheckRecycle();
        return true;
    }

    public override AdvBullet? UseBullet()
    {
        curBullet--;
        var bullet = (AdvBullet)advBulletFactory.Produce(ca.bulletid.id)!;
        var view = bullet.view!;
        if (!isSample)
            (pos, rot) = (master.Owner.Position, master.Owner.EulerAngles);
        if (Alive(tran_shoot))
        {
            view.SetParent(tran_shoot);
            (view.LocalPosition, view.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        }
        else
        {
            view.SetParent(null);
            (view.Position, view.EulerAngles) = (pos, rot);
        }
        bullet.master = master;
        return bullet;
    }

    /// <summary>The spread angle of one bullet in a volley; null for an unknown pattern.</summary>
    public float? AngleOf(int index)
    {
        var (angle, step) = ((float)ca.shootAngle, (float)(2 * ca.shootAngle / ca.bulletCountEvery));
        return Enum.TryParse<enShootType>(ca.shootType, out var type) ? type switch
        {
            enShootType.Fan => step * index - 0.5f * angle,
            enShootType.Random => KX.Basic.Random.Range(-angle, angle),
            enShootType.Clockwise => step * index - angle,
            enShootType.UnClockwise => angle - step * index,
            _ => 0,
        } : null;
    }

    protected override void Step()
    {
        cd--;
        if (!isAttackMode || ++per <= ca.shootDeltaTime)
            return;
        per = 0;
        if (bulletIndex >= ca.bulletCountEvery)
            bulletIndex = 0;
        else if (curBullet < 1)
            Finish();
        else
        {
            PlaySound();
            Fire(bulletIndex++);
        }
    }

    private void PlaySound() => soundManager?.CreateSound(ca.audio.id, "")?.Play();

    private void Fire(int index)
    {
        if (AngleOf(index) is not { } angle)
            return;
        var bullet = UseBullet()!;
        var view = bullet.view!;
        view.LocalEulerAngles += new Vector3(0, angle, 0);
        if (ca.shootType == nameof(enShootType.Parallel))
            view.LocalPosition += new Vector3((float)(ca.bulletInterval * (index - ca.bulletCountEvery * 0.5)), 0, 0);
        bullet.SetBulletData(Damage);
    }

    private void Finish()
    {
        EndAttack();
        master.ani?.SetBool("isSkill", false);
    }
}

/// <summary>Fires bullets in volleys or bursts.</summary>
public class EnemyNormalWeaponCA : EnemyWeaponCA
{
    [Reference<AdvBulletFactory>("子弹id")] public FactoryOrder bulletid = new();
    [Property("发射角度")] public double shootAngle;

    /// <summary>Steps between the bullets of a burst; 0 fires all at once.</summary>
    [Property("发射间隔")] public double shootDeltaTime;

    [Choice<enShootType>("发射方式")] public string shootType = nameof(enShootType.Fan);
    [Property("子弹间距")] public double bulletInterval;
    [Property("单次数量")] public int bulletCountEvery;

    /// <summary>Attacks before the foe switches to its next weapon; -1 never switches.</summary>
    [Property("弹夹数量")] public int clipMax;

    [Property("弹夹弹数")] public int bulletMax;
    [Obsolete, Property("装填时间")] public double reloadingTime;

    /// <summary>How far the foe turns before it fires; -1 faces the player.</summary>
    [Property("开火方向")] public double fireShootDir;

    [Property("攻击总帧数")] public int attackTotal;
}
