/// <summary>An event at a frame of an action, which gives buffs or fires bullets.</summary>
public abstract class FrameEventBase : Product
{
    protected static BuffFactory _buffFactory => Partner.Factory<BuffFactory>();
    protected static BattleControlManager battleControlManager => Partner.Manager<BattleControlManager>();

    public bool isSkill;
    public Unit? owner;
    public UnitAction? action;

    /// <summary>The snapshot of the event's last run.</summary>
    public Snapshot? snapshot;

    protected long _x_SN;
    protected long _y_SN;
    protected long _z_SN;
    protected long _wHalf_SN;
    protected long _hHalf_SN;
    private bool _isRecordFindTimes;

    protected FrameEventBase(FrameEventCA ca) : base(ca) { }

    public new FrameEventCA ca => (FrameEventCA)base.ca;

    public override void RecyclePrivate()
    {
        owner = null;
        base.RecyclePrivate();
    }

    /// <summary>Sets half the size of the event's area.</summary>
    public virtual void SetParams(long halfWidth_SN, long halfHeight_SN) => (_wHalf_SN, _hHalf_SN) = (halfWidth_SN, halfHeight_SN);

    /// <summary>Runs the event at a point.</summary>
    public virtual void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        this.snapshot = snapshot;
        (_x_SN, _y_SN, _z_SN) = (xSN, y_SN, z_SN);
        _isRecordFindTimes = true;
    }

    /// <summary>Gives the event's buff to a unit. The buff is created for the holder and at its place.</summary>
    protected void GiveBuff(Unit target, Unit holder)
    {
        var buff = _buffFactory.Produce(ca.buffId.id, owner, snapshot, action, holder, holder.GetUnitOffsetPosition(), isSkill, ca.id, owner!.sid);
        if (buff is null)
            return;
        buff.snapshot!.direction = owner.direction;
        target.AddBuff(buff);
        RecordSkillFindTimesAndTargets(false);
    }

    /// <summary>Updates the card's statistics: successful searches, and the number of units that got a buff.</summary>
    protected void RecordSkillFindTimesAndTargets(bool isBullet)
    {
        if (owner?.Side != Enum_Unit.Side.Team1 || battleControlManager.currentPlayerTeamData?.battleData is not { } statistics || snapshot?.targetCard is not { } card)
            return;
        if (_isRecordFindTimes)
            statistics.RecordSkillInfo(card, SkillFlow.findtimes, 1, false);
        _isRecordFindTimes = false;
        if (!isBullet)
            statistics.RecordSkillInfo(card, SkillFlow.findtargets, 1, false);
    }
}
