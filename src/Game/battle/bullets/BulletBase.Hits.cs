public partial class BulletBase
{
    /// <summary>The units hit in this step.</summary>
    protected readonly List<Unit> _hitTargetList = [];

    /// <summary>The origin of the buff.</summary>
    protected virtual PointSN HitPlace => new(x_SN, y_SN, z_SN);

    /// <summary>The direction of the hit.</summary>
    protected virtual Enum_Unit.Direction HitDirection => direction;

    /// <summary>Finds the units that the bullet hits at its current position.</summary>
    public virtual void HitTest() { }

    /// <summary>Gives the buff to each unit that was hit; one sound plays for all of them.</summary>
    public virtual void HandleHitTarget()
    {
        // By index: a buff may end the bullet, and with it the list.
        for (var index = 0; index < _hitTargetList.Count; index++)
            HandleBuff(_hitTargetList[index]);
        if (_hitTargetList.Count > 0)
            PlaySound(ca.hitSoundId);
        _hitTargetList.Clear();
    }

    public virtual void HandleBuff(Unit target)
    {
        if (buffId < 1 || isRecycled)
            return;
        RecordFoundTarget();
        if (MakeBuff(buffId, target) is not { } buff)
            return;
        if (buff is BuffSustain)
        {
            buff.snapshot!.direction = HitDirection;
            target.AddBuff(buff);
            return;
        }
        // Buffs that don't last only refer to the snapshot, and each target needs one of its own.
        var copy = Snapshots.NewSnapshot();
        copy.Clone(_snapshot, true);
        buff.isCloneSnapshot = true;
        buff.SetSnapshot(copy);
        copy.direction = HitDirection;
        target.AddBuff(buff);
        copy.Recycle();
    }

    /// <summary>The sum of the owner's buffs that change its bullets: for the speed, or the frames for the duration.</summary>
    public long GetBuffAdjust(bool isGetSpeed)
    {
        var sum = 0L;
        if (Owner is null)
            return sum;
        foreach (BuffAdjustBullet change in Owner.buffSystem.All("AdjustBullet"))
            if (change.Compare(ca.id))
                sum += isGetSpeed ? change.adjustSpeedSN : change.adjustDurationSN;
        return sum;
    }

    protected BuffBase? MakeBuff(int id, IBuffSystem? target) =>
        _buffFactory.Produce(id, Owner, _snapshot, action, target, HitPlace, isSkill, ca.id, OwnerSID);

    /// <summary>Adds a found target to the card's statistics.</summary>
    protected void RecordFoundTarget()
    {
        if (Owner?.Side == Enum_Unit.Side.Team1 && _battleControlManager.currentPlayerTeamData?.battleData is { } statistics && _snapshot.targetCard is { } card)
            statistics.RecordSkillInfo(card, SkillFlow.findtargets, 1, false);
    }

    /// <summary>Hits only the target, if it is alive.</summary>
    protected void HitTargetOnly()
    {
        _hitTargetList.Clear();
        if (Target is { isAlive: true } target)
            _hitTargetList.Add(target);
    }

    /// <summary>Hits all units around a position on the lane, at any depth.</summary>
    protected void HitAround(long x_SN, long halfWidth_SN, List<Unit>? ignored)
    {
        _hitTargetList.Clear();
        if (Owner is { } owner)
            _hitTargetList.AddRange(_hitTestManager.HitTestRectReturnAll(x_SN, y_SN, halfWidth_SN, HalfHeight_SN, _targetMask, owner.Side, ignored, false, false));
    }

    /// <summary>Half the height of the area in which a bullet hits several units.</summary>
    protected const long HalfHeight_SN = 100000;
}
