/// <summary>Something that happens to its holder at once.</summary>
public class BuffBase : Product
{
    public new BuffBaseCA ca = null!;
    public int fromUnitSID = -1;
    public int from;
    public bool isCloneSnapshot;
    public bool isSkill;
    public UnitAction? action;
    public PointSN positionSN;

    public BuffBase(BuffBaseCA ca) : base(ca) => from = ca.id;

    public Unit? owner { get; private set; }

    public bool IsEnd { get; protected set; }

    public IBuffSystem? target { get; protected set; }

    public Snapshot? snapshot { get; protected set; }

    public override void Init()
    {
        base.Init();
        ca = (BuffBaseCA)base.ca;
    }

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

    public virtual void CountSkillParam() { }

    public virtual int OnStart(IBuffSystem target)
    {
        this.target = target;
        Partner.Manager<EventManager>().Broadcast(Enum_Event.OnBuffTrigger, this);
        return 0;
    }

    public virtual void Update() { }

    public virtual void OnEnd() => IsEnd = true;

    public virtual bool CheckCanAddBuff(Unit target) => true;

    /// <summary>Sets for whom the buff acts; that unit isn't reused before the buff has ended.</summary>
    public void SetOwner(Unit? owner)
    {
        this.owner?.RemoveRef(this);
        this.owner = owner;
        owner?.AddRef(this);
    }

    public IBuffSystem? GetOwner() => owner;

    public Snapshot? GetSnapshot() => snapshot;

    public void TryAddBuffTags() { }
}
