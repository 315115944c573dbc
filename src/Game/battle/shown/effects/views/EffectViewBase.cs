/// <summary>An effect with a picture of its own, which is sorted among the pictures of the battle.</summary>
public class EffectViewBase : EffectBase, ISetSortOrder
{
    protected BattleControlManager? _battleControlManager;
    private LayerManager? _layerManager;
    private float _offsetZ;
    private Enum_Effect.Enum_OrderType _orderType;

    public EffectViewBase(EffectCA ca) : base(ca) { }

    protected bool IsBulletTime => _battleControlManager is { isBulletTime: true };

    /// <summary>In slow motion: this pass only moves pictures, and the battle and all frame counters wait.</summary>
    protected bool IsBetweenFrames => _battleControlManager is { isBulletTime: true, isLogicalFrame: false };

    public override void Init()
    {
        base.Init();
        _battleControlManager = Partner.ManagerOrNone<BattleControlManager>();
        _layerManager = Partner.ManagerOrNone<LayerManager>();
    }

    public override void InitParams()
    {
        base.InitParams();
        (_orderType, _offsetZ) = LayerOf.Name(ca.sortOrder);
        if (ca.isSortOrder)
            _layerManager?.Add(this, _orderType);
        if (ca.isCustomOrder)
            SetSortOrder(ca.customSortOrder);
    }

    public override void ExcutePrivate()
    {
        if (ca.centred)
            Centre();
    }

    public override void RecyclePrivate()
    {
        LeaveLayer();
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        LeaveLayer();
        _layerManager = null;
        _battleControlManager = null;
        base.Destroy();
    }

    public virtual float GetPositionZ() => _container.Position.z + _offsetZ;

    public virtual void SetSortOrder(int order) { }

    public virtual void SetRotation(float x, float y, float z) => _view.LocalEulerAngles = new(x, y, z);

    private void LeaveLayer()
    {
        if (ca.isSortOrder)
            _layerManager?.Remove(this, _orderType);
    }
}
