/// <summary>What an action does to the battle at one of its frames.</summary>
public abstract class FrameEventBase : Product
{
    public new FrameEventCA ca = null!;
    public bool isSkill;
    public Unit? owner;
    public UnitAction? action;
    public Snapshot? snapshot;

    protected FrameEventBase(FrameEventCA ca) : base(ca) { }

    public virtual void SetParams(long wHalf_SN, long hHalf_SN) { }

    public virtual void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN) { }
}
