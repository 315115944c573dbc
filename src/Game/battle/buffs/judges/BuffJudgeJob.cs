/// <summary>Asks whether its holder's side has somebody of a job.</summary>
public class BuffJudgeJob(BuffJudgeJobCA ca) : BuffJudge(ca)
{
    public new BuffJudgeJobCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => Partner.Manager<BattleControlManager>().CheckJob(ca.jobId.id, ca.isIncludeFall, holder.GetTeamNO());
}
