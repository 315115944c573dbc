/// <summary>Rotates bullets around the foe like the spokes of a wheel.</summary>
public class EnemyLoopRangeWeapon(CABase ca) : EnemyWeaponBase(ca)
{
    public new EnemyLoopRangeWeaponCA ca => (EnemyLoopRangeWeaponCA)base.ca;

    public int per;

    /// <summary>The hub of the wheel.</summary>
    public SceneObject? go_bullet;

    public List<AdvBullet> bullets = [];
    public Vector3 rotDir;

    public override void Init()
    {
        base.Init();
        clipNum = ca.clipMax;
    }

    public override bool Attack()
    {
        if (isAttackMode)
            return false;
        isAttackMode = true;
        per = 0;
        return true;
    }

    public override AdvBullet? UseBullet() => MakeStanding(ca.bulletid.id);

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        foreach (var bullet in bullets)
        {
            // When the scene ends, the bullets may be destroyed first.
            if (!Alive(bullet.view))
                continue;
            // Bullets are pooled: undo what this weapon changed.
            bullet.view.SetParent(null);
            bullet.view.LocalScale = Vector3.One;
            bullet.ctrl!.canRefle = true;
            bullet.Recycle();
        }
        bullets.Clear();
        go_bullet?.Destroy();
        go_bullet = null;
    }

    protected override void Step()
    {
        if (!isAttackMode || ++per < ca.attackPer)
            return;
        if (per == ca.attackPer)
            Show();
        else if (per > ca.keepPer)
            Hide();
        else if (Alive(go_bullet))
        {
            go_bullet.LocalEulerAngles += rotDir * Clock.Delta;
            if (ca.isFollow)
                go_bullet.Position = master.Owner.Position;
        }
    }

    private void Hide()
    {
        go_bullet?.SetActive(false);
        per = 0;
        if (--curBullet <= 0)
            isAttackMode = false;
    }

    private void Show()
    {
        if (!Alive(go_bullet))
            Build();
        go_bullet!.SetActive(true);
        (go_bullet.LocalPosition, go_bullet.LocalEulerAngles) = (master.Owner.Position, master.Owner.LocalEulerAngles);
    }

    private void Build()
    {
        go_bullet = new SceneObject("Wheel");
        rotDir = new(0, (float)ca.rotAngle, 0);
        var goal = target?.Owner.Position ?? master.Owner.Position;
        var angle = ca.shootAngle == -1 ? Arena.AngleTo(master.Owner, goal) : (float)ca.shootAngle;
        var length = ca.shootDistance == -1 ? Vector3.Distance(goal, master.Owner.Position) : (float)ca.shootDistance;
        for (var index = 0; index < ca.initCnt; index++)
        {
            var bullet = UseBullet()!;
            (bullet.ctrl!.canRefle, bullet.ctrl.damage) = (false, Damage);
            var spoke = bullet.view!;
            spoke.SetParent(go_bullet, keepWorld: false);
            spoke.LocalEulerAngles = new(0, angle + (float)ca.bulletInterval * index, 0);
            spoke.LocalPosition = spoke.LocalRotation * Vector3.Forward * (length * 0.5f);
            spoke.LocalScale = new(1, 1, length);
            bullets.Add(bullet);
        }
    }
}

/// <summary>Rotates bullets around the foe like the spokes of a wheel.</summary>
public class EnemyLoopRangeWeaponCA : EnemyWeaponCA
{
    [Reference<AdvBulletFactory>("子弹id")] public FactoryOrder bulletid = new();

    /// <summary>The first spoke's angle; -1 points it at the player.</summary>
    [Property("发射角度")] public double shootAngle;

    /// <summary>The spokes' length; -1 reaches the player.</summary>
    [Property("发射距离")] public double shootDistance;

    [Property("是否跟随")] public bool isFollow;

    /// <summary>Degrees per second.</summary>
    [Property("旋转角度")] public double rotAngle;

    [Obsolete, Property("旋转速度")] public double rotSpeed;
    [Property("生成数量")] public int initCnt;
    [Obsolete, Property("子弹总数")] public int bulletMax;
    [Property("弹夹弹数")] public int clipMax;
    [Property("子弹间隔")] public double bulletInterval;

    /// <summary>The step at which the wheel disappears.</summary>
    [Property("是否持续")] public int keepPer;

    /// <summary>The step at which the wheel appears.</summary>
    [Property("攻击触发帧数")] public int attackPer;
}
