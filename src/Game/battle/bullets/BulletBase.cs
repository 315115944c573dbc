/// <summary>Flies to a target and gives it a buff, which has the actual effect.</summary>
public partial class BulletBase(BulletBaseCA ca) : Product(ca)
{
    protected static HitTestManager _hitTestManager => Partner.Manager<HitTestManager>();
    protected static BuffFactory _buffFactory => Partner.Factory<BuffFactory>();
    protected static LevelManager _levelManager => Partner.Manager<LevelManager>();
    protected static BattleControlManager _battleControlManager => Partner.Manager<BattleControlManager>();
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    // Null in a headless battle.
    protected static EffectFactory? _effectFactory => Partner.FactoryOrNone<EffectFactory>();
    protected static SoundManager? _soundManager => Partner.ManagerOrNone<SoundManager>();
    private static BulletViewFactory? BulletViews => Partner.FactoryOrNone<BulletViewFactory>();

    /// <summary>The id of the buff for the target; below 1 for none.</summary>
    public int buffId;

    /// <summary>The bullet belongs to a skill, and so does its buff.</summary>
    public bool isSkill;

    /// <summary>The action that fired it.</summary>
    public UnitAction? action;

    public Enum_Unit.Direction direction;

    /// <summary>The view's current scale; some bullets grow during their flight.</summary>
    public float curScale = 1;

    protected Snapshot _snapshot = null!;
    protected bool disapearEffectPlayed;

    private Action _update = null!;
    private Unit? _owner;

    public new BulletBaseCA ca => (BulletBaseCA)base.ca;

    /// <summary>The bullet's view, or null.</summary>
    public BulletView? View { get; private set; }

    /// <summary>The unit that fired the bullet. Its attributes stay readable until the bullet is recycled.</summary>
    public Unit? Owner
    {
        get => _owner;
        set => Hold(ref _owner, value);
    }

    public int OwnerSID => _owner?.sid ?? -1;

    public override void Init()
    {
        base.Init();
        _update = Update;
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, _update);
        buffId = -1;
        isSkill = disapearEffectPlayed = false;
        ResetPlace();
        _snapshot = Snapshots.NewSnapshot();
        if (ca.bulletViewId.id > 0 && BulletViews?.Produce(ca.bulletViewId.id) is BulletView view)
        {
            View = view;
            view.Owner = this;
            if (ca.effectID.id > 0)
                view.SetTrail(ca.effectID.id);
        }
    }

    public override void RecyclePrivate()
    {
        View?.Recycle();
        View = null;
        action = null;
        _snapshot.Recycle();
        if (!_levelManager.IsGameOver && !CBus.Instance.IsDestroying && !disapearEffectPlayed)
            CreateDisappearEffect();
        _hitTargetList.Clear();
        Owner = null;
        Target = null;
        base.RecyclePrivate();
    }

    /// <summary>Runs with the battle, but not in the steps of slow motion that only move views.</summary>
    public void Update()
    {
        if (_battleControlManager.Steps.IsMoving)
            UpdatePrivate();
    }

    /// <summary>Runs one step; overrides call it at the end to rotate the view.</summary>
    public virtual void UpdatePrivate() => SetViewRotation();

    public void SetViewRotation() => View?.SetRotation();

    public virtual void SetOwner(Unit? owner) => Owner = owner;

    public void SetBuffId(int buffId) => this.buffId = buffId;

    /// <summary>Copies the snapshot with which the bullet was fired.</summary>
    public virtual void SetSnapshot(Snapshot snapshot)
    {
        _snapshot.Clone(snapshot, true);
        ResetScale();
    }

    /// <summary>Sets the view's scale to that of its record, or to a parameter of the skill.</summary>
    public void ResetScale()
    {
        if (View is not { } view)
            return;
        var scale = (float)view.ca.scale;
        if (!string.IsNullOrEmpty(ca.scaleTag) && _snapshot.GetValueSN(ca.scaleTag, true) is > 0 and var own)
            scale = SafeMath.SafeNumberToFloat(own);
        view.SetScale(scale, scale, 1);
    }

    /// <summary>Plays the effects at the end of the flight.</summary>
    public virtual void CreateDisappearEffect() =>
        ShowEffects(ca.disappearEffectList, new(x_SN, y_SN, z_SN), speedX_SN < 0 ? Enum_Unit.Direction.left : Enum_Unit.Direction.right);

    protected void ShowEffects(List<BuffEffectFVO> rows, PointSN point, Enum_Unit.Direction? facing)
    {
        var place = point.ExchangeToVector3();
        for (var index = 0; index < rows.Count; index++)
        {
            if (MakeEffect(rows[index].effectId.id) is not { } effect)
                continue;
            effect.SetLocalPosition(place.x, place.y, place.z);
            if (facing is { } side)
                effect.SetDirection(side);
            effect.Excute();
        }
    }

    /// <summary>Creates an effect, or its replacement by the owner's skin; null in a headless battle.</summary>
    protected EffectBase? MakeEffect(int id)
    {
        id = _owner?.GetViewExchangeEffect(id) ?? id;
        return id > 0 ? _effectFactory?.Produce(id) as EffectBase : null;
    }

    protected void PlaySound(FactoryOrder sound) => _soundManager?.PlayAt(sound.id, x_SN);

    // The reference keeps a dead unit from being recycled, so that its attributes stay readable.
    private void Hold(ref Unit? place, Unit? unit)
    {
        var old = place;
        place = unit;
        unit?.AddRef(this);
        old?.RemoveRef(this);
    }
}

/// <summary>The record of a bullet.</summary>
public class BulletBaseCA : CABase
{
    [Reference<BulletViewFactory>("视图", For = BulletFactory.Flying)] public FactoryOrder bulletViewId = new();
    [Property("x轴速度", For = BulletFactory.Flying)] public long speedX_SN;

    /// <summary>The effects at the end of the flight.</summary>
    [Summary(typeof(BulletFactory), nameof(BulletFactory.EffectNameOf))]
    [References<EffectFactory>("消失效果", "特效")] public List<BuffEffectFVO> disappearEffectList = [];

    /// <summary>The effects when a hovering bullet appears.</summary>
    [Summary(typeof(BulletFactory), nameof(BulletFactory.EffectNameOf))]
    [References<EffectFactory>("出现效果", "特效")] public List<BuffEffectFVO> appearEffectList = [];

    /// <summary>The bullet's trail.</summary>
    [Reference<EffectFactory>("拖尾子弹特效", "拖尾")] public FactoryOrder effectID = new();

    [Reference<SoundFactory>("击中音效")] public FactoryOrder hitSoundId = new();

    /// <summary>The skill parameter that sets the view's scale.</summary>
    [Property("自定义缩放来源")] public string scaleTag = "";
}
