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

    public virtual void SetSnapshot(Snapshot? snapshot) => this.snapshot = snapshot;

    public virtual void CountSkillParam() { }

    public virtual int OnStart(IBuffSystem target) => 0;

    public virtual void Update() { }

    public virtual void OnEnd() => IsEnd = true;

    public virtual bool CheckCanAddBuff(Unit target) => true;

    public void SetOwner(Unit? owner) => this.owner = owner;

    public IBuffSystem? GetOwner() => owner;

    public Snapshot? GetSnapshot() => snapshot;

    public void TryAddBuffTags() { }
}
