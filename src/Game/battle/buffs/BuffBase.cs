/// <summary>
/// An instant effect on a holder. Lasting buffs derive from
/// <see cref="BuffSustain"/>.
/// </summary>
public class BuffBase(BuffBaseCA ca) : Product(ca)
{
    protected static EventManager eventManager => Partner.Manager<EventManager>();
    protected static BuffFactory _buffFactory => Partner.Factory<BuffFactory>();

    /// <summary>The sid of the unit that caused the buff, or -1.</summary>
    public int fromUnitSID = -1;

    /// <summary>The id of the record that caused the buff: a bullet's, a card's, a skill's, or its own.</summary>
    public int from = ca.id;

    /// <summary>The snapshot belongs to the buff, and is recycled with it.</summary>
    public bool isCloneSnapshot;

    public bool isSkill;
    public UnitAction? action;
    public PointSN positionSN;

    public new BuffBaseCA ca => (BuffBaseCA)base.ca;

    /// <summary>The unit for which the buff acts. Null for some buffs of sides, cards and the weather.</summary>
    public Unit? owner { get; private set; }

    /// <summary>The character for which the buff acts, also when a helper that it has summoned gave the buff.</summary>
    private protected Player? OwningPlayer => owner as Player ?? (owner as Summon)?.owner as Player;

    public bool IsEnd { get; protected set; }

    /// <summary>The holder of the buff, once it has started.</summary>
    public IBuffSystem? target { get; protected set; }

    /// <summary>The attributes that the buff calculates with.</summary>
    public Snapshot? snapshot { get; protected set; }

    public override void InitParams()
    {
        base.InitParams();
        IsEnd = isSkill = isCloneSnapshot = false;
    }

    public override void RecyclePrivate()
    {
        target = null;
        SetOwner(null);
        action = null;
        if (isCloneSnapshot)
            snapshot?.Recycle();
        snapshot = null;
        base.RecyclePrivate();
    }

    public virtual void SetSnapshot(Snapshot? snapshot)
    {
        this.snapshot = snapshot;
        CountSkillParam();
    }

    /// <summary>Reads the buff's own parameters from the snapshot.</summary>
    public virtual void CountSkillParam() { }

    /// <summary>Starts the buff on a holder. The result selects the branch in a buff tree; 0 means all branches.</summary>
    public virtual int OnStart(IBuffSystem target)
    {
        this.target = target;
        TryAddBuffTags();
        PlaySound(ca.sound.id);
        eventManager.Broadcast(Enum_Event.OnBuffTrigger, this);
        return 0;
    }

    /// <summary>Runs once in each battle frame while the buff lasts.</summary>
    public virtual void Update() { }

    public virtual void OnEnd() => IsEnd = true;

    public virtual bool CheckCanAddBuff(Unit target) => true;

    /// <summary>Sets the unit for which the buff acts. Its attributes stay readable until the buff is recycled.</summary>
    public void SetOwner(Unit? owner)
    {
        // The new reference comes first: a dead unit is recycled without any.
        owner?.AddRef(this);
        this.owner?.RemoveRef(this);
        this.owner = owner;
    }

    public IBuffSystem? GetOwner() => owner;

    public Snapshot? GetSnapshot() => snapshot;

    /// <summary>Shows the buff's tags above a unit.</summary>
    public void TryAddBuffTags()
    {
        if (target is Unit { view: { } view })
            foreach (var tag in ca.battleTagIdList)
                view.AddBattleTagId(tag.tagId.id);
    }

    /// <summary>Adds a buff to a holder. The buff is null when its record is missing.</summary>
    protected static int Give(BuffBase? buff, IBuffSystem holder) => buff is null ? 0 : holder.AddBuff(buff);

    protected static void PlaySound(int id)
    {
        if (id > 0)
            Partner.ManagerOrNone<SoundManager>()?.CreateSound(id, "")?.Play();
    }

    /// <summary>Stores a value for later buffs of the same action.</summary>
    protected void AddSnapshotValueSN(long valueSN, string type, string numberType)
    {
        if (snapshot is { isNotSaveValue: false })
            snapshot.AddAttributeBase(valueSN, type, numberType);
    }

    /// <summary>The action's parameter of that name, or the fallback if the parameter isn't positive.</summary>
    protected long ParamOr(string tag, long otherwiseSN) => snapshot?.GetSkillParamSN(tag) is >= 1 and var valueSN ? valueSN : otherwiseSN;

    /// <summary>Creates a follow-up buff with the same owner and, unless another one is given, the same snapshot.</summary>
    protected BuffBase? ProduceNext(int buffId, IBuffSystem? holder, Snapshot? values = null) =>
        _buffFactory.Produce(buffId, owner, values ?? snapshot, action, holder, positionSN, isSkill, from, fromUnitSID);

    /// <summary>Gives a follow-up buff to a holder, and returns its result.</summary>
    protected int AddNext(int buffId, IBuffSystem? holder, Snapshot? values = null) =>
        holder is not null && ProduceNext(buffId, holder, values) is { } next ? holder.AddBuff(next) : 0;
}

/// <summary>The record of a buff.</summary>
public class BuffBaseCA : CABase
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("效果标签列表", Columns = "tagId")] public List<BattleTagFVO> battleTagIdList = [];

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("分类标签列表", Columns = "tagId")] public List<CardTagFVO> typeTagList = [];

    [Choice<Enum_Buff.BaseEffect>("效果")] public string baseEffect = nameof(Enum_Buff.BaseEffect.OtherEffect);

    /// <summary>The buff acts at the position where it was created, not at its holder's.</summary>
    [Property("不修改位置|目标是单位,buff会使用单位的位置。True:使用之前的位置不使用目标位置")] public bool isNotChangePos;

    /// <summary>The buff ends with its holder's current action. Only lasting kinds have the property.</summary>
    [ByFactory] public bool isBindAction;

    [ByFactory] public FactoryOrder sound = new();
}

/// <summary>A tag that is shown above a unit when it gets the buff.</summary>
public class BattleTagFVO
{
    [Reference<TagFactory>("标签")] public FactoryOrder tagId = new();
}
