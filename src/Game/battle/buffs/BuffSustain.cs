/// <summary>A buff that lasts, with levels that add up.</summary>
public class BuffSustain : BuffBase
{
    public new BuffSustainCA ca = null!;
    public int lastingFrame;
    public int levelMax;
    public string effectType = "Null";

    public BuffSustain(BuffSustainCA ca) : base(ca) { }

    public int CurrentFrame { get; set; }

    public int Level { get; private set; }

    public override void Init()
    {
        base.Init();
        ca = (BuffSustainCA)base.ca;
    }

    /// <summary>Takes the numbers as they are now: the action that brought the buff ends before it.</summary>
    public override void SetSnapshot(Snapshot? snapshot)
    {
        var own = Partner.Factory<SnapshotFactory>().NewSnapshot();
        if (snapshot is not null)
            own.Clone(snapshot, true);
        isCloneSnapshot = true;
        base.SetSnapshot(own);
    }

    public override void CountSkillParam()
    {
        levelMax = ca.levelMax;
        Level = Math.Min(levelMax, ca.level);
        CurrentFrame = lastingFrame = ca.durationFrame;
    }

    public override void Update()
    {
        if (--CurrentFrame < 0)
            Dispel(levelMax, false);
    }

    public int Dispel(int lv, bool isTriggerDispelEffect)
    {
        var removed = Math.Min(Level, lv);
        Level -= removed;
        if (Level < 1)
            OnEnd();
        return removed;
    }

    public void SetLevel(int lv, bool isChangeAtt) => Level = Math.Min(levelMax, isChangeAtt ? Level + lv : lv);

    public void OnLevelChangeEffect() { }
}
