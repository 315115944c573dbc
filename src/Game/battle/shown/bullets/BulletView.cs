/// <summary>The view of a bullet: follows its position and direction, and interpolates in slow motion.</summary>
public partial class BulletView(BulletViewCA ca) : Product(ca), ISetSortOrder
{
    protected static BattleControlManager? _battleControlManager => Partner.ManagerOrNone<BattleControlManager>();
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();

    private static readonly int UnitLayer = Layers.Number("Unit");

    /// <summary>The position on the lane.</summary>
    protected SceneObject _container = null!;

    /// <summary>The height, and the visible content.</summary>
    protected SceneObject _view = null!;

    private Held<EffectBase> _trailEffect;
    private Enum_Effect.Enum_OrderType _orderType;
    private float _offsetZ;
    private Action _update = null!;

    public new BulletViewCA ca => (BulletViewCA)base.ca;

    public BulletBase? Owner { get; set; }

    /// <summary>The animation time of this step, in seconds.</summary>
    protected float Delta => _battleControlManager is { isBulletTime: true } slow ? slow.bulletTimeTweenTime : GameSetting.Instance.frameTime;

    public override void Init()
    {
        base.Init();
        _update = Update;
        _container = new SceneObject(ca.idCN) { Layer = UnitLayer };
        _view = new SceneObject("View", _container) { Layer = UnitLayer, LocalRotation = GameSetting.Instance.viewRotation };
    }

    public override void InitParams()
    {
        base.InitParams();
        SetActive(true);
        SetDirection(Enum_Unit.Direction.right);
        SetContainerRotation(0);
        SetScale((float)ca.scale, (float)ca.scale, 1);
        OEF.Instance.Add(this, _update);
        (_orderType, _offsetZ) = LayerOf.Name(ca.sortOrder);
        Sorting?.Add(this, _orderType);
    }

    public override void RecyclePrivate()
    {
        ReleaseTrail();
        SetActive(false);
        Sorting?.Remove(this, _orderType);
        Owner = null;
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        Sorting?.Remove(this, _orderType);
        if (Alive(_container))
            _container.DestroyNow();
        base.Destroy();
    }

    public virtual float GetPositionZ() => _container.Position.z + _offsetZ;

    public virtual void SetSortOrder(int order) { }

    /// <summary>Runs in every step, including those of slow motion in which the bullet doesn't move.</summary>
    public virtual void Update()
    {
        if (Owner is not { } bullet)
            return;
        var point = ShownPoint(bullet);
        SetPosition(point.x, point.y, point.z);
        MoveTrail(point);
    }

    /// <summary>Adds the bullet's trail, or its replacement by the owner's skin.</summary>
    public void SetTrail(int id)
    {
        id = Owner?.Owner?.GetViewExchangeEffect(id) ?? id;
        if (Partner.FactoryOrNone<EffectFactory>()?.Produce(id) is not EffectBase trail)
            return;
        _trailEffect = new(trail);
        trail.Excute();
    }

    // The remaining particles of a trail fade out, and the trail recycles itself.
    private void ReleaseTrail()
    {
        if (_trailEffect.Product is TrailEffect { ca.keepFrameAfterHit: >= 1 } trail)
        {
            // A bullet that hits in its first step hasn't moved its trail yet.
            if (Owner is { } bullet)
                MoveTrail(ShownPoint(bullet));
            trail.StartKeep();
        }
        else if (_trailEffect.Product is EffectParticleBase particles)
            particles.StopParticle();
        else
            _trailEffect.Recycle();
        _trailEffect = default;
    }

    private void MoveTrail(Vector3 point) => _trailEffect.Product?.SetLocalPosition(point.x, point.y, point.z);

    private Vector3 ShownPoint(BulletBase bullet)
    {
        if (_battleControlManager is not { isBulletTime: true, Steps.Glide: var pass })
            return new PointSN(bullet.x_SN, bullet.y_SN, bullet.z_SN).ExchangeToVector3();
        return new PointSN(
            bullet.lastX_SN + bullet.btSpeedX_SN * pass, bullet.lastY_SN + bullet.btSpeedY_SN * pass, bullet.lastZ_SN + bullet.btSpeedZ_SN * pass).ExchangeToVector3();
    }
}

/// <summary>The record of a bullet's view.</summary>
public class BulletViewCA : CABase
{
    /// <summary>Isn't tilted with the world, for bullets on the screen.</summary>
    [Property("不做世界40°旋转，用于卡牌子弹", For = BulletViewFactory.Plain)] public bool isNotRotateCoordinate;

    /// <summary>Rotates in the direction of the flight.</summary>
    [Property("根据角度旋转|False就永远是直线,并且不会翻转", For = BulletViewFactory.Plain)] public bool isRotate;

    [Property("缩放")] public double scale = 1;

    /// <summary>Flipped when it flies to the left, so that it is never upside down.</summary>
    [Property("转向需要翻转|超过90度之后整个视图翻转，用于会有明显方向性、不对称的子弹特效，比如和地面有摩擦的冲击波", For = BulletViewFactory.Seen)] public bool isFlip;

    [Choice<Enum_Effect.Enum_EffectOrder>("分层", For = BulletViewFactory.Sorted)] public string sortOrder = "";
}
