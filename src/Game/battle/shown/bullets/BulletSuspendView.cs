/// <summary>The view of a hovering bullet: a skeleton or an instance of a template, whose parent is the ring.</summary>
public class BulletSuspendView(BulletSuspendViewCA ca) : Product(ca), ISetSortOrder
{
    private static BattleControlManager? Battle => Partner.ManagerOrNone<BattleControlManager>();
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();

    private static readonly int UnitLayer = Layers.Number("Unit");

    private Enum_Effect.Enum_OrderType _orderType;
    private float _offsetZ;
    private SceneObject _view = null!;
    private SkeletonRenderer? _render;
    private SortingGroup? _sortingGroup;
    private Action _update = null!;

    public new BulletSuspendViewCA ca => (BulletSuspendViewCA)base.ca;

    public int GetSortOrder => _render?.SortingOrder ?? _sortingGroup?.SortingOrder ?? 0;

    public override void Init()
    {
        base.Init();
        _update = Update;
        var scale = (float)ca.scale;
        _view = new SceneObject(ca.idCN) { Layer = UnitLayer, LocalRotation = GameSetting.Instance.viewRotation, LocalScale = new(scale, scale, 1) };
        _view.SetActive(false);
        if (ca.isPrefab)
        {
            _sortingGroup = _view.Add<SortingGroup>();
            resManager.GetRes<Template>(ca.resUrl, this)?.Instantiate(_view);
            return;
        }
        _render = _view.Add<SkeletonRenderer>();
        _render.Data = resManager.GetRes<SkeletonData>(ca.resUrl, this);
    }

    public override void InitParams()
    {
        base.InitParams();
        (_orderType, _offsetZ) = LayerOf.Name(ca.sortOrder);
        Sorting?.Add(this, _orderType);
        OEF.Instance.Add(this, _update);
    }

    public override void RecyclePrivate()
    {
        Sorting?.Remove(this, _orderType);
        if (Alive(_view))
        {
            _view.SetActive(false);
            // The ring may be destroyed before the view is reused.
            _view.SetParent(null, keepWorld: false);
        }
        base.RecyclePrivate();
    }

    public override void Destroy()
    {
        resManager.UnloadRes(ca.resUrl, ca.isPrefab, this);
        if (Alive(_view))
            _view.DestroyNow();
        _render = null;
        _sortingGroup = null;
        base.Destroy();
    }

    /// <summary>Shows the bullet at a position on its ring.</summary>
    public void Show(SceneObject? ring, Vector3 place)
    {
        if (!_view.ActiveSelf)
        {
            _view.SetParent(ring, keepWorld: false);
            _render?.Skeleton?.Play(ca.aniName, ca.isLoop, 0);
            _view.SetActive(true);
        }
        _view.LocalPosition = place;
    }

    public void Update() =>
        _render?.Skeleton?.Advance(Battle is { isBulletTime: true } slow ? slow.bulletTimeTweenTime : GameSetting.Instance.frameTime);

    public float GetPositionZ() => _view.Position.z + _offsetZ;

    public void SetSortOrder(int order)
    {
        if (_sortingGroup is not null)
            _sortingGroup.SortingOrder = order;
        if (_render is not null)
            _render.SortingOrder = order;
    }
}

/// <summary>The record of a hovering bullet's view.</summary>
public class BulletSuspendViewCA : CABase
{
    [Property("缩放")] public double scale = 1;
    [Choice<Enum_Effect.Enum_EffectOrder>("分层")] public string sortOrder = nameof(Enum_Effect.Enum_EffectOrder.Ground);
    [Path("素材地址")] public string resUrl = "";

    /// <summary>The view is a template, otherwise a skeleton.</summary>
    [Property("素材是预制体")] public bool isPrefab;

    [Choice("动画名称", "")] public string aniName = "";
    [Property("是否循环")] public bool isLoop = true;
}
