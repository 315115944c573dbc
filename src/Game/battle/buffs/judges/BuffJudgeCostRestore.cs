/// <summary>Asks how fast the player's side gets its energy.</summary>
public class BuffJudgeCostRestore(BuffJudgeCostRestoreCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCostRestoreCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => Comparison.HoldsForCostRestore(ca.judgeType, ca.compareValue_SN, ca.compareWithTeamData);
}
