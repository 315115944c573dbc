/// <summary>Prevents its holder from gaining energy.</summary>
public class BuffBanCharge(BuffBanChargeCA ca) : BuffSustain(ca, "BanCharge");

/// <summary>The record of a ban on gaining energy.</summary>
public class BuffBanChargeCA : BuffSustainCA;

/// <summary>Adds progress to a condition that charges the leader's card.</summary>
public class LeaderBuffAddProcessById(LeaderBuffAddProcessByIdCA ca) : BuffBase(ca)
{
    public new LeaderBuffAddProcessByIdCA ca => (LeaderBuffAddProcessByIdCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        eventManager.Broadcast(Enum_Event.LeaderAddProcessById, ca.leaderId.id, ca.progress);
        return 0;
    }
}

/// <summary>The record of progress for the leader's card.</summary>
public class LeaderBuffAddProcessByIdCA : BuffBaseCA
{
    [Reference<LeaderCardConditionFactory>("队长技条件")] public FactoryOrder leaderId = new();
    [Property("进度")] public int progress = 1;
}

/// <summary>Prevents the leader's card from being played or charged.</summary>
public class BuffBanLeaderCard(BuffBanLeaderCardCA ca) : BuffSustain(ca)
{
    private bool _isRecordEnable;

    private CardSystem? Cards => target is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _isRecordEnable = Cards is { isLeaderCardEnable: true };
        Cards?.BuffBanProgressing(false);
        if (_isRecordEnable)
            Cards!.SetLeaderCardEnable(false);
        return 0;
    }

    public override void OnEnd()
    {
        if (IsStart && !IsEnd)
        {
            // The leader may have fallen meanwhile.
            if (_isRecordEnable && Cards is { leaderCard.card.owner.isAlive: true } cards)
                cards.SetLeaderCardEnable(true);
            Cards?.BuffBanProgressing(true);
        }
        base.OnEnd();
    }
}

/// <summary>The record of a ban on the leader's card.</summary>
public class BuffBanLeaderCardCA : BuffSustainCA;
