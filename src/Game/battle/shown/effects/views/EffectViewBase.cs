/// <summary>A visible effect, which takes part in the battle's sorting order.</summary>
public class EffectViewBase : EffectBase, ISetSortOrder
{
    protected static BattleControlManager? _battleControlManager => Partner.ManagerOrNone<BattleControlManager>();
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();

    private float _offsetZ;
    private Enum_Effect.Enum_OrderType _orderType;

    public EffectViewBase(EffectCA ca) : base(ca) { }

    protected bool IsBulletTime => _battleControlManager is { isBulletTime: true };

    /// <summary>In slow motion: this step only moves views, without the battle and the frame counters.</summary>
    protected bool IsBetweenFrames => _battleControlManager is { isBulletTime: true, isLogicalFrame: false };

    public override void InitParams()
    {
        base.InitParams();
        (_orderType, _offsetZ) = LayerOf.Name(ca.sortOrder);
        if (ca.isSortOrder)
            Sorting?.Add(this, _orderType);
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
        base.Destroy();
    }

    public virtual float GetPositionZ() => _container.Position.z + _offsetZ;

    public virtual void SetSortOrder(int order) { }

    public virtual void SetRotation(float x, float y, float z) => _view.LocalEulerAngles = new(x, y, z);

    private void LeaveLayer()
    {
        if (ca.isSortOrder)
            Sorting?.Remove(this, _orderType);
    }
}
