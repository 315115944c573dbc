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
    private CardSystem? Cards => target is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Cards?.BanLeaderCard(this, true);
        return 0;
    }

    protected override void Undo() => Cards?.BanLeaderCard(this, false);
}

/// <summary>The record of a ban on the leader's card.</summary>
public class BuffBanLeaderCardCA : BuffSustainCA;
