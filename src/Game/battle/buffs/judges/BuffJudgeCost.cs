/// <summary>Asks how many whole points of energy its holder's side has.</summary>
public class BuffJudgeCost(BuffJudgeCostCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCostCA ca = ca;
    public long value_SN;

    public override void CountSkillParam() => value_SN = ParamOr(ca.skillRateTag, ca.compareValue_SN);

    protected override bool IsMet(IBuffSystem holder) =>
        Comparison.HoldsOrGreater(ca.judgeType, Partner.Manager<BattleControlManager>().GetCurAllCostSN(holder.GetTeamNO()), value_SN);
}
