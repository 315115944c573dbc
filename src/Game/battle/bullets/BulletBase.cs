/// <summary>Something that flies to its target and brings a buff.</summary>
public class BulletBase : Product
{
    public bool isSkill;
    public UnitAction? action;
    public int buffId;

    public BulletBase(BulletBaseCA ca) : base(ca) { }

    public void SetBuffId(int buffId) => this.buffId = buffId;

    /// <summary>What the owner's buffs add to the bullet: speed, or frames.</summary>
    public long GetBuffAdjust(bool isGetSpeed) => 0;

    public virtual void SetOwner(Unit? owner) { }

    public void SetPositionSN(long x_SN, long y_SN, long z_SN) { }

    public virtual void SetSnapshot(Snapshot snapshot) { }

    public virtual void SetTarget(Unit? target, long targetXSN, long targetYSN, long targetZSN, int targetMask) { }
}
