/// <summary>What is seen of a bullet: it follows the bullet, glides where that jumps, and turns with its flight.</summary>
public partial class BulletView(BulletViewCA ca) : Product(ca), ISetSortOrder
{
    protected static BattleControlManager? _battleControlManager => Partner.ManagerOrNone<BattleControlManager>();
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();

    private static readonly int UnitLayer = Layers.Number("Unit");

    /// <summary>Stands on the lane.</summary>
    protected SceneObject _container = null!;

    /// <summary>Carries the height and the picture.</summary>
    protected SceneObject _view = null!;

    private Held<EffectBase> _trailEffect;
    private Enum_Effect.Enum_OrderType _orderType;
    private float _offsetZ;
    private Action _update = null!;

    public new BulletViewCA ca => (BulletViewCA)base.ca;

    public BulletBase? Owner { get; set; }

    /// <summary>How many seconds pictures move on in this pass.</summary>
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

    /// <summary>Runs in every pass, also in those between two steps of the bullet.</summary>
    public virtual void Update()
    {
        if (Owner is not { } bullet)
            return;
        var point = ShownPoint(bullet);
        SetPosition(point.x, point.y, point.z);
        _trailEffect.Product?.SetLocalPosition(point.x, point.y, point.z);
    }

    /// <summary>Adds the bullet's trail, or the one with which its owner's skin replaces it.</summary>
    public void SetTrail(int id)
    {
        id = Owner?.Owner?.GetViewExchangeEffect(id) ?? id;
        if (Partner.FactoryOrNone<EffectFactory>()?.Produce(id) is not EffectBase trail)
            return;
        _trailEffect = new(trail);
        trail.Excute();
    }

    // The rest of a trail of particles fades and is recycled by itself.
    private void ReleaseTrail()
    {
        if (_trailEffect.Product is TrailEffect { ca.keepFrameAfterHit: >= 1 } trail)
            trail.StartKeep();
        else if (_trailEffect.Product is EffectParticleBase particles)
            particles.StopParticle();
        else
            _trailEffect.Recycle();
        _trailEffect = default;
    }

    private Vector3 ShownPoint(BulletBase bullet)
    {
        if (_battleControlManager is not { isBulletTime: true, Steps.Glide: var pass })
            return new PointSN(bullet.x_SN, bullet.y_SN, bullet.z_SN).ExchangeToVector3();
        return new PointSN(
            bullet.lastX_SN + bullet.btSpeedX_SN * pass, bullet.lastY_SN + bullet.btSpeedY_SN * pass, bullet.lastZ_SN + bullet.btSpeedZ_SN * pass).ExchangeToVector3();
    }
}

/// <summary>The record of how a bullet looks.</summary>
public class BulletViewCA : CABase
{
    /// <summary>Lies on a flat picture, not in a tilted world.</summary>
    [Property("不做世界40°旋转，用于卡牌子弹", For = BulletViewFactory.Plain)] public bool isNotRotateCoordinate;

    /// <summary>Turns into the direction of its flight.</summary>
    [Property("根据角度旋转|False就永远是直线,并且不会翻转", For = BulletViewFactory.Plain)] public bool isRotate;

    [Property("缩放")] public double scale = 1;

    /// <summary>Is mirrored when it flies to the left, so that it never stands on its head.</summary>
    [Property("转向需要翻转|超过90度之后整个视图翻转，用于会有明显方向性、不对称的子弹特效，比如和地面有摩擦的冲击波", For = BulletViewFactory.Seen)] public bool isFlip;

    [Choice<Enum_Effect.Enum_EffectOrder>("分层", For = BulletViewFactory.Sorted)] public string sortOrder = "";
}
