/// <summary>Asks how many levels of a buff its holder's side has as a whole.</summary>
public class BuffJudgeTeamBuffLevel(BuffJudgeTeamBuffLevelCA ca) : BuffJudge(ca)
{
    public new BuffJudgeTeamBuffLevelCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) =>
        Comparison.Holds(ca.judgeType, TeamOf(holder)?.buffSystem.GetBuffLevel(ca.buff.id) ?? 0, ca.level);
}
