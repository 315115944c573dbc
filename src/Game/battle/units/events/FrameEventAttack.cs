/// <summary>Hits all units in a rectangle.</summary>
public class FrameEventAttack(FrameEventAttackCA ca) : FrameEventBase(ca)
{
    private static HitTestManager HitTests => Partner.Manager<HitTestManager>();

    private readonly List<Unit> _targetList = [];

    public new FrameEventAttackCA ca => (FrameEventAttackCA)base.ca;

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        // Copied, since the buffs may run hit tests themselves, which reuse the returned list.
        _targetList.AddRange(HitTests.HitTestRectReturnAll(xSN, y_SN, _wHalf_SN, _hHalf_SN, snapshot.targetMask, owner!.Side, null, false, false));
        var hasHit = _targetList.Count > 0;
        foreach (var target in _targetList)
            if (!snapshot.isRecycled && owner is not null)
                GiveBuff(target, target);
        _targetList.Clear();
        if (hasHit)
            Partner.ManagerOrNone<SoundManager>()?.PlayAt(ca.hitSoundID.id, xSN);
    }
}

/// <summary>The record of a hit in a rectangle.</summary>
public class FrameEventAttackCA : FrameEventCA
{
    [Reference<SoundFactory>("击中音效")] public FactoryOrder hitSoundID = new();
}
