/// <summary>Something on a coach against foes. A gun turns to its target and fires at it.</summary>
public class HomeWeapon(HomeWeaponCA ca) : Product(ca)
{
    private const int BulletId = 71000007;
    private const int BulletOrder = 4;

    private readonly List<AdvBullet> bulletLst = [];
    private ResManager? _resManager;
    private AdvBulletFactory? _advBulletFactory;
    private HomeCoachSkin? owner;
    private SceneObject? _view;
    private SceneObject? tempRotate;
    private SceneObject? attackTarget;
    private SceneObject? rotateXTran;
    private SceneObject? rotateYTran;
    private ParticleSystem? fire;
    private Animator? animator;
    private bool isGun;
    private string resPath = "";
    private float oriEulerAngleX, oriEulerAngleY;
    private float timeRecord, fireTimeRecord;

    /// <summary>How fast the gun turns; 1 takes two seconds.</summary>
    public float speed = 1;

    public float fireIntervalTime = 0.5f;

    public new HomeWeaponCA ca => (HomeWeaponCA)base.ca;

    /// <summary>The slot on the coach.</summary>
    public int Index { get; set; }

    /// <summary>The coach that carries it.</summary>
    public HomeCoachSkin? Owner => owner;

    public override void Init()
    {
        base.Init();
        _resManager = Partner.Manager<ResManager>();
        _advBulletFactory = Partner.Factory<AdvBulletFactory>();
        resPath = ca.cannonModel;
        _view = resPath == "" ? new SceneObject("Weapon") : _resManager?.GetRes<Template>(resPath, this)?.Instantiate() ?? new SceneObject("Weapon");
        FindGun(_view);
    }

    public void SetOwner(HomeCoachSkin skin)
    {
        owner = skin;
        _view?.SetParent(skin.view, keepWorld: false);
        tempRotate?.SetParent(skin.view, keepWorld: false);
    }

    public void SetPosition(Vector3 pos)
    {
        foreach (var part in new[] { _view, tempRotate })
            if (part is not null)
                part.LocalPosition = pos;
    }

    public void SetTarget(SceneObject? target)
    {
        if (!isGun)
            return;
        bulletLst.Clear();
        timeRecord = fireTimeRecord = 0;
        attackTarget = target;
        (oriEulerAngleX, oriEulerAngleY) = (rotateXTran!.LocalEulerAngles.x, rotateYTran!.LocalEulerAngles.y);
    }

    public virtual void Update()
    {
        if (!Alive(attackTarget))
            return;
        timeRecord += Clock.Delta;
        fireTimeRecord += Clock.Delta;
        tempRotate!.LookAt(attackTarget.Position);
        var (wanted, share) = (tempRotate.LocalEulerAngles, MathF.Min(1, timeRecord * speed / 2));
        var x = oriEulerAngleX + share * (wanted.x - oriEulerAngleX);
        var y = oriEulerAngleY + share * (wanted.y - oriEulerAngleY);
        rotateXTran!.LocalEulerAngles = rotateXTran.LocalEulerAngles with { x = x };
        rotateYTran!.LocalEulerAngles = rotateYTran.LocalEulerAngles with { y = y };
        if (fireTimeRecord <= fireIntervalTime)
            return;
        fireTimeRecord = 0;
        OnFire(new(x, y, 0));
    }

    public void OnFire(Vector3 eulerAngles)
    {
        if (!Alive(fire) || _advBulletFactory?.Produce(BulletId) is not AdvBullet bullet)
            return;
        if (bullet.view is { } shown)
            (shown.Position, shown.Rotation) = (fire.Owner.Position, Quaternion.LookRotation(-fire.Owner.Forward));
        fire.Play();
        animator?.PlayFromStart("fire");
        bullet.SetBulletData(0);
        bullet.SetOrder(BulletOrder);
        bulletLst.Add(bullet);
    }

    public void RecycleBullet()
    {
        foreach (var bullet in bulletLst)
            bullet.Recycle();
        bulletLst.Clear();
    }

    public override void RecyclePrivate()
    {
        _resManager?.UnloadRes(resPath, true, this);
        RecycleBullet();
        (attackTarget, _resManager, _advBulletFactory) = (null, null, null);
        _view?.Destroy();
        tempRotate?.Destroy();
        base.RecyclePrivate();
    }

    // A model with a turret is a gun.
    private void FindGun(SceneObject model)
    {
        rotateYTran = model.Find("Turret");
        rotateXTran = rotateYTran?.Find("Barrel");
        fire = rotateXTran?.GetBelow<ParticleSystem>(includeInactive: true);
        animator = model.Get<Animator>();
        isGun = rotateXTran is not null;
        if (isGun)
            tempRotate = new SceneObject("Aim");
    }
}

/// <summary>Something that a coach carries on its roof or at its front.</summary>
[Unexported]
public class HomeWeaponCA : CABase
{
    [Property("炮台模型路径")] public string cannonModel = "";
}
