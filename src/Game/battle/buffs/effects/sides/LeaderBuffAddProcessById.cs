/// <summary>Charges the leader's card.</summary>
public class LeaderBuffAddProcessById(LeaderBuffAddProcessByIdCA ca) : BuffBase(ca)
{
    public new LeaderBuffAddProcessByIdCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        eventManager.Broadcast(Enum_Event.LeaderAddProcessById, ca.leaderId.id, ca.progress);
        return 0;
    }
}
