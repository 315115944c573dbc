/// <summary>A weapon on a coach. A gun turns to its target and fires at it.</summary>
public class HomeWeapon(HomeWeaponCA ca) : Product(ca)
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static AdvBulletFactory AdvBullets => Partner.Factory<AdvBulletFactory>();

    private const int BulletId = 71000007;
    private const int BulletOrder = 4;

    private readonly List<AdvBullet> _bulletLst = [];

    private HomeCoachSkin? _owner;
    private SceneObject? _view;
    private SceneObject? _tempRotate;
    private SceneObject? _attackTarget;
    private SceneObject? _rotateXTran;
    private SceneObject? _rotateYTran;
    private ParticleSystem? _fire;
    private Animator? _animator;
    private bool _isGun;
    private string _resPath = "";
    private float _oriEulerAngleX, _oriEulerAngleY;
    private float _timeRecord, _fireTimeRecord;

    /// <summary>How fast the gun turns; 1 takes two seconds.</summary>
    public float speed = 1;

    public float fireIntervalTime = 0.5f;

    public new HomeWeaponCA ca => (HomeWeaponCA)base.ca;

    /// <summary>The slot on the coach.</summary>
    public int Index { get; set; }

    /// <summary>The coach that carries it.</summary>
    public HomeCoachSkin? Owner => _owner;

    public override void Init()
    {
        base.Init();
        _resPath = ca.cannonModel;
        _view = _resPath == "" ? new SceneObject("Weapon") : Resources.GetRes<Template>(_resPath, this)?.Instantiate() ?? new SceneObject("Weapon");
        FindGun(_view);
    }

    public void SetOwner(HomeCoachSkin skin)
    {
        _owner = skin;
        _view?.SetParent(skin.view, keepWorld: false);
        _tempRotate?.SetParent(skin.view, keepWorld: false);
    }

    public void SetPosition(Vector3 pos)
    {
        foreach (var part in new[] { _view, _tempRotate })
            if (part is not null)
                part.LocalPosition = pos;
    }

    public void SetTarget(SceneObject? target)
    {
        if (!_isGun)
            return;
        _bulletLst.Clear();
        _timeRecord = _fireTimeRecord = 0;
        _attackTarget = target;
        (_oriEulerAngleX, _oriEulerAngleY) = (_rotateXTran!.LocalEulerAngles.x, _rotateYTran!.LocalEulerAngles.y);
    }

    public virtual void Update()
    {
        if (!Alive(_attackTarget))
            return;
        _timeRecord += Clock.Delta;
        _fireTimeRecord += Clock.Delta;
        _tempRotate!.LookAt(_attackTarget.Position);
        var (wanted, share) = (_tempRotate.LocalEulerAngles, MathF.Min(1, _timeRecord * speed / 2));
        var x = _oriEulerAngleX + share * (wanted.x - _oriEulerAngleX);
        var y = _oriEulerAngleY + share * (wanted.y - _oriEulerAngleY);
        _rotateXTran!.LocalEulerAngles = _rotateXTran.LocalEulerAngles with { x = x };
        _rotateYTran!.LocalEulerAngles = _rotateYTran.LocalEulerAngles with { y = y };
        if (_fireTimeRecord <= fireIntervalTime)
            return;
        _fireTimeRecord = 0;
        OnFire(new(x, y, 0));
    }

    public void OnFire(Vector3 eulerAngles)
    {
        if (!Alive(_fire) || AdvBullets.Produce(BulletId) is not AdvBullet bullet)
            return;
        if (bullet.view is { } shown)
            (shown.Position, shown.Rotation) = (_fire.Owner.Position, Quaternion.LookRotation(-_fire.Owner.Forward));
        _fire.Play();
        _animator?.PlayFromStart("fire");
        bullet.SetBulletData(0);
        bullet.SetOrder(BulletOrder);
        _bulletLst.Add(bullet);
    }

    public void RecycleBullet()
    {
        foreach (var bullet in _bulletLst)
            bullet.Recycle();
        _bulletLst.Clear();
    }

    public override void RecyclePrivate()
    {
        Resources.UnloadRes(_resPath, true, this);
        RecycleBullet();
        _attackTarget = null;
        _view?.Destroy();
        _tempRotate?.Destroy();
        base.RecyclePrivate();
    }

    // A model with a turret is a gun.
    private void FindGun(SceneObject model)
    {
        _rotateYTran = model.Find("Turret");
        _rotateXTran = _rotateYTran?.Find("Barrel");
        _fire = _rotateXTran?.GetBelow<ParticleSystem>(includeInactive: true);
        _animator = model.Get<Animator>();
        _isGun = _rotateXTran is not null;
        if (_isGun)
            _tempRotate = new SceneObject("Aim");
    }
}

/// <summary>Something that a coach carries on its roof or at its front.</summary>
[Unexported]
public class HomeWeaponCA : CABase
{
    [Property("炮台模型路径")] public string cannonModel = "";
}
