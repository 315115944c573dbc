/// <summary>A weapon on a coach. A gun turns to its target and fires at it.</summary>
public class HomeWeapon(HomeWeaponCA ca) : Product(ca)
{
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static AdvBulletFactory AdvBullets => Partner.Factory<AdvBulletFactory>();

    private const int BulletId = 71000007;
    private const int BulletOrder = 4;

    // Bullets end by themselves, and are in use elsewhere then.
    private readonly List<Held<AdvBullet>> _bullets = [];

    private HomeCoachSkin? _owner;
    private SceneObject? _view;
    private SceneObject? _aim;
    private SceneObject? _attackTarget;
    private SceneObject? _barrel;
    private SceneObject? _turret;
    private ParticleSystem? _fire;
    private Animator? _animator;
    private bool _isGun;
    private string _resPath = "";
    private float _startAngleX, _startAngleY;
    private float _turnTime, _timeSinceFire;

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
        _aim?.SetParent(skin.view, keepWorld: false);
    }

    public void SetPosition(Vector3 position)
    {
        foreach (var part in new[] { _view, _aim })
            if (part is not null)
                part.LocalPosition = position;
    }

    public void SetTarget(SceneObject? target)
    {
        if (!_isGun)
            return;
        _bullets.Clear();
        _turnTime = _timeSinceFire = 0;
        _attackTarget = target;
        (_startAngleX, _startAngleY) = (_barrel!.LocalEulerAngles.x, _turret!.LocalEulerAngles.y);
    }

    public virtual void Update()
    {
        if (!Alive(_attackTarget))
            return;
        _turnTime += Clock.Delta;
        _timeSinceFire += Clock.Delta;
        _aim!.LookAt(_attackTarget.Position);
        var (wanted, share) = (_aim.LocalEulerAngles, MathF.Min(1, _turnTime * speed / 2));
        // It fires while it turns, so the longer way round would lead through its own train.
        var x = _startAngleX + share * MathF.IEEERemainder(wanted.x - _startAngleX, 360);
        var y = _startAngleY + share * MathF.IEEERemainder(wanted.y - _startAngleY, 360);
        _barrel!.LocalEulerAngles = _barrel.LocalEulerAngles with { x = x };
        _turret!.LocalEulerAngles = _turret.LocalEulerAngles with { y = y };
        if (_timeSinceFire <= fireIntervalTime || !IsInSight(_attackTarget.Position))
            return;
        _timeSinceFire = 0;
        OnFire(new(x, y, 0));
    }

    private static bool IsInSight(Vector3 place) => Camera.Main is not { } camera || camera.WorldToScreen(place).x < camera.PixelView.width;

    public void OnFire(Vector3 eulerAngles)
    {
        if (!Alive(_fire) || AdvBullets.Produce(BulletId) is not AdvBullet bullet)
            return;
        if (bullet.view is { } shown)
        {
            (shown.Position, shown.Rotation) = (_fire.Owner.Position, Quaternion.LookRotation(-_fire.Owner.Forward));
            // Its pictures would turn to the arena's camera, and take their order from there.
            foreach (var figure in shown.GetAllBelow<ArenaFigure>())
                (figure.Enabled, figure.Owner.Rotation) = (false, Quaternion.Identity);
        }
        _fire.Play();
        _animator?.PlayFromStart("fire");
        bullet.SetBulletData(0);
        if (Alive(_attackTarget))
            bullet.ctrl!.distance = Vector3.Distance(_fire.Owner.Position, _attackTarget.Position);
        bullet.SetOrder(BulletOrder);
        _bullets.RemoveAll(fired => fired.Product is null);
        _bullets.Add(new(bullet));
    }

    public void RecycleBullet()
    {
        foreach (var bullet in _bullets)
            bullet.Recycle();
        _bullets.Clear();
    }

    public override void RecyclePrivate()
    {
        Resources.UnloadRes(_resPath, true, this);
        RecycleBullet();
        _attackTarget = null;
        _view?.Destroy();
        _aim?.Destroy();
        base.RecyclePrivate();
    }

    // A model with a turret is a gun.
    private void FindGun(SceneObject model)
    {
        _turret = model.Find("Turret");
        _barrel = _turret?.Find("Barrel");
        _fire = _barrel?.GetBelow<ParticleSystem>(includeInactive: true);
        _animator = model.Get<Animator>();
        _isGun = _barrel is not null;
        if (_isGun)
            _aim = new SceneObject("Aim");
    }
}

/// <summary>Something that a coach carries on its roof or at its front.</summary>
[Unexported]
public class HomeWeaponCA : CABase
{
    [Property("炮台模型路径")] public string cannonModel = "";
}
