/// <summary>The view of a unit: its animation, its bar and the signs around it. It follows the battle and never changes it.</summary>
public abstract partial class UnitView : Product, ISetSortOrder
{
    protected static BattleControlManager _battleControlManager => Partner.Manager<BattleControlManager>();
    private static BattleUIManager? Hud => Partner.ManagerOrNone<BattleUIManager>();
    private static LayerManager? Sorting => Partner.ManagerOrNone<LayerManager>();

    private static readonly int UnitLayer = Layers.Number("Unit");

    /// <summary>The unit has changed its form, so the bar of a boss is kept when this view is recycled.</summary>
    public bool isPolymorph;

    /// <summary>The position of the hit point.</summary>
    protected SceneObject _container = null!;

    /// <summary>The visible content, at the position of the unit.</summary>
    protected SceneObject _view = null!;

    protected Unit? _owner;

    private BattleConfigCA? _config;
    private Action _update = null!;
    private Action _updateView = null!;

    protected UnitView(UnitViewCA ca) : base(ca) { }

    public new UnitViewCA ca => (UnitViewCA)base.ca;

    /// <summary>The unit. Setting it updates the bar immediately.</summary>
    public Unit? Owner
    {
        get => _owner;
        set
        {
            _owner = value;
            if (value is null)
                return;
            (_containerOffsetX, _containerOffsetY) = (SafeMath.SafeNumberToFloat(value.hitPointCA.x_SN), SafeMath.SafeNumberToFloat(value.hitPointCA.y_SN));
            TakeBar(value);
        }
    }

    /// <summary>The sorting order that the running state sets, if any.</summary>
    private protected int? FixedOrder => _owner?.currentAction?.currentState?.ca is { isSetSortingOrder: true } state ? state.sortingOrder : null;

    public override void Init()
    {
        base.Init();
        (_update, _updateView) = (Update, UpdateView);
        _config = Partner.ManagerOrNone<DataManager>()?.battleConfig?.ca;
        var tilt = GameSetting.Instance.viewRotation;
        _container = new SceneObject(ca.idCN) { Layer = UnitLayer };
        _view = new SceneObject("Role" + ca.idCN, _container) { Layer = UnitLayer, LocalRotation = tilt };
        _hpOffset = tilt * new Vector3((float)ca.hpBarOffsetX, (float)ca.hpBarOffsetY, 0);
        _battleTagOffset = tilt * new Vector3((float)ca.battleTagOffsetX, (float)ca.battleTagOffsetY, 0);
        _hpBar = resManager.GetRes<Template>(_config?.hpBarPrefab, this)?.Instantiate().Get<HpBar>();
    }

    public override void InitParams()
    {
        base.InitParams();
        SetScaleSN(SafeMath.safeNumberTime, false);
        isPolymorph = false;
        shakeOffsetX = 0;
        OEF.Instance.Add(this, _update);
        OEF.Instance.AddCantPauseLink(this, _updateView);
        _container.SetActive(true);
        ResetBar();
        Sorting?.Add(this, Enum_Effect.Enum_OrderType.Battle);
        if (GameSetting.Instance.isUseShadowEffect)
            AddShadow();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        if (Alive(_container))
            _container.SetActive(false);
        ReturnBar();
        Sorting?.Remove(this, Enum_Effect.Enum_OrderType.Battle);
        RemoveShadow();
        ClearTags();
        _owner = null;
    }

    public override void Destroy()
    {
        OEF.Instance.Remove(this);
        Sorting?.Remove(this, Enum_Effect.Enum_OrderType.Battle);
        ClearTags();
        if (Alive(_container))
            _container.DestroyNow();
        if (Alive(_hpBar))
            _hpBar.Owner.DestroyNow();
        resManager.UnloadRes(_config?.hpBarPrefab, true, this);
        _owner = null;
        _hpBar = null;
        _bossStatus = null;
        _config = null;
        base.Destroy();
    }

    /// <summary>Runs with the battle, after the position has been updated.</summary>
    public virtual void UpdatePrivate() { }

    /// <summary>Updates the unit's bars and marks, even while the battle is paused.</summary>
    public virtual void UpdateView() => UpdateHpBar();

    public virtual void SetSortOrder(int order) { }

    public virtual float GetPositionZ() => _container.Position.z;

    public void SetParent(SceneObject? parent) => _container.SetParent(parent, keepWorld: false);

    /// <summary>The animation time of this frame; 0 for the first frame of an action. Idle animations continue while the battle waits.</summary>
    private protected float TimeOf(UnitAction action)
    {
        if (action.currentFrame == 0 && (_battleControlManager.isBulletTime || _battleControlManager.Steps.IsMoving))
            return 0;
        var step = _battleControlManager.isBulletTime ? _battleControlManager.bulletTimeTweenTime : GameSetting.Instance.frameTime;
        return SafeMath.SafeNumberToFloat(action.speedUpFrameRateSN) * step;
    }

    // Runs in every step, unless the battle is paused.
    private void Update()
    {
        UpdateBattleTag();
        if (_owner?.IsFreezed() ?? false)
            return;
        UpdateScale();
        UpdatePosition();
        UpdatePrivate();
    }
}

/// <summary>The record of a unit's view.</summary>
public class UnitViewCA : CABase
{
    [Property("血条X轴偏移")] public double hpBarOffsetX;
    [Property("血条Y轴偏移")] public double hpBarOffsetY;
    [Property("效果标签X轴偏移")] public double battleTagOffsetX;
    [Property("效果标签Y轴偏移")] public double battleTagOffsetY = 3;
    [Reference<EffectFactory>("阴影")] public FactoryOrder shadowID = new();
    [Property("阴影缩放")] public double shadowScale = 1;
    [Property("持续特效缩放")] public double effectScale = 1;

    /// <summary>Whether the unit has its own colour for hits; the colour follows.</summary>
    [Property("使用特殊受击颜色", For = UnitViewFactory.Fighting)] public bool useSpecialBeHitColor;
    [Property("R", For = UnitViewFactory.Fighting)] public int r = 255;
    [Property("G", For = UnitViewFactory.Fighting)] public int g = 255;
    [Property("B", For = UnitViewFactory.Fighting)] public int b = 255;
    [Property("透明度", For = UnitViewFactory.Fighting)] public int a = 255;

    [Property("替换特效列表", Columns = "effectId#changeEffectId")] public List<UntiViewExchangeEffectFVO> exchangeEffectList = [];
    [Property("替换子弹列表", Columns = "bulletId#changeBulletId")] public List<UntiViewExchangeBulletFVO> exchangeBulletList = [];

    [Heading("立绘相关")]
    [Picture("角色头像", "130|130")] public string face = "";

    /// <summary>The path of the portrait, or of the 3D model.</summary>
    [Path("立绘素材")] public string resUrl = "";
}

/// <summary>A bullet that a skin replaces.</summary>
public class UntiViewExchangeBulletFVO
{
    [Reference<BulletFactory>("目标子弹")] public FactoryOrder bulletId = new();
    [Reference<BulletFactory>("替换特效")] public FactoryOrder changeBulletId = new();
}

/// <summary>An effect that a skin replaces.</summary>
public class UntiViewExchangeEffectFVO
{
    [Reference<EffectFactory>("目标特效")] public FactoryOrder effectId = new();
    [Reference<EffectFactory>("替换特效")] public FactoryOrder changeEffectId = new();
}
