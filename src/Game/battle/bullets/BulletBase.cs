/// <summary>Something that flies to whoever it is for and gives them a buff, which does the rest. It steps with the battle.</summary>
public partial class BulletBase(BulletBaseCA ca) : Product(ca)
{
    /// <summary>The buff that is handed on; below 1 there is none.</summary>
    public int buffId;

    /// <summary>Comes from a skill, and so does its buff.</summary>
    public bool isSkill;

    /// <summary>The action that fired it.</summary>
    public UnitAction? action;

    public Enum_Unit.Direction direction;

    /// <summary>How large the picture is just now; some bullets grow on their way.</summary>
    public float curScale = 1;

    protected HitTestManager _hitTestManager = null!;
    protected BuffFactory _buffFactory = null!;
    protected LevelManager _levelManager = null!;
    protected BattleControlManager _battleControlManager = null!;

    // A battle that nobody sees has none of these.
    protected EffectFactory? _effectFactory;
    protected SoundManager? _soundManager;
    private BulletViewFactory? _bulletViewFactory;

    protected Snapshot _snapshot = null!;
    protected bool disapearEffectPlayed;
    private SnapshotFactory _snapshotFactory = null!;
    private Action _update = null!;
    private Unit? _owner;

    public new BulletBaseCA ca => (BulletBaseCA)base.ca;

    /// <summary>What is seen of it, or none.</summary>
    public BulletView? View { get; private set; }

    /// <summary>Whoever fired it; they keep their numbers until the bullet has gone.</summary>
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
        _hitTestManager = Partner.Manager<HitTestManager>();
        _levelManager = Partner.Manager<LevelManager>();
        _battleControlManager = Partner.Manager<BattleControlManager>();
        _buffFactory = Partner.Factory<BuffFactory>();
        _snapshotFactory = Partner.Factory<SnapshotFactory>();
        _soundManager = Partner.ManagerOrNone<SoundManager>();
        _bulletViewFactory = Partner.FactoryOrNone<BulletViewFactory>();
        _effectFactory = Partner.FactoryOrNone<EffectFactory>();
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, _update);
        buffId = -1;
        isSkill = disapearEffectPlayed = false;
        ResetPlace();
        _snapshot = _snapshotFactory.NewSnapshot();
        if (ca.bulletViewId.id > 0 && _bulletViewFactory?.Produce(ca.bulletViewId.id) is BulletView view)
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

    /// <summary>One step, but for those that only move pictures.</summary>
    public void Update()
    {
        if (_battleControlManager.Steps.IsMoving)
            UpdatePrivate();
    }

    /// <summary>The step of the kind; the picture turns after it.</summary>
    public virtual void UpdatePrivate() => SetViewRotation();

    public void SetViewRotation() => View?.SetRotation();

    public virtual void SetOwner(Unit? owner) => Owner = owner;

    public void SetBuffId(int buffId) => this.buffId = buffId;

    /// <summary>Takes a copy of the numbers with which it was fired.</summary>
    public virtual void SetSnapshot(Snapshot snapshot)
    {
        _snapshot.Clone(snapshot, true);
        ResetScale();
    }

    /// <summary>Makes the picture as large as its record says, or as a parameter of the skill does.</summary>
    public void ResetScale()
    {
        if (View is not { } view)
            return;
        var scale = (float)view.ca.scale;
        if (!string.IsNullOrEmpty(ca.scaleTag) && _snapshot.GetValueSN(ca.scaleTag, true) is > 0 and var own)
            scale = SafeMath.SafeNumberToFloat(own);
        view.SetScale(scale, scale, 1);
    }

    /// <summary>Shows what the bullet leaves where it ends.</summary>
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

    /// <summary>An effect, or the one that the owner's skin shows in its place; none where nothing is seen.</summary>
    protected EffectBase? MakeEffect(int id)
    {
        id = _owner?.GetViewExchangeEffect(id) ?? id;
        return id > 0 ? _effectFactory?.Produce(id) as EffectBase : null;
    }

    protected void PlaySound(FactoryOrder sound)
    {
        if (sound.id > 0)
            _soundManager?.CreateSound(sound.id, "")?.Play();
    }

    // Both the owner and the target stay what they are until the bullet lets go of them.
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

    /// <summary>What is seen where the bullet ends.</summary>
    [Summary(typeof(BulletFactory), nameof(BulletFactory.EffectNameOf))]
    [References<EffectFactory>("消失效果", "特效")] public List<BuffEffectFVO> disappearEffectList = [];

    /// <summary>What is seen where a hovering bullet comes.</summary>
    [Summary(typeof(BulletFactory), nameof(BulletFactory.EffectNameOf))]
    [References<EffectFactory>("出现效果", "特效")] public List<BuffEffectFVO> appearEffectList = [];

    /// <summary>What it leaves behind on its way.</summary>
    [Reference<EffectFactory>("拖尾子弹特效", "拖尾")] public FactoryOrder effectID = new();

    [Reference<SoundFactory>("击中音效")] public FactoryOrder hitSoundId = new();

    /// <summary>The skill parameter that says how large the picture is.</summary>
    [Property("自定义缩放来源")] public string scaleTag = "";
}
