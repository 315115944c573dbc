/// <summary>Asks for luck. The chance grows until it comes true.</summary>
public class BuffJudgeProbability(BuffJudgeProbabilityCA ca) : BuffJudge(ca)
{
    public new BuffJudgeProbabilityCA ca = ca;

    /// <summary>
    /// Filled only by CountSkillParam, so that must run before IsMet; until then the base rate is
    /// 0.
    /// </summary>
    private long judgeRateSN;

    public override void CountSkillParam() => judgeRateSN = ParamOr(ca.judgeRateTag, ca.judgeRate_SN);

    protected override bool IsMet(IBuffSystem holder)
    {
        var luckSN = snapshot!.GetSkillParamSN("Luck");
        // With a rate of 3000 and a luck of 500, "AddLuck" gives 3500, "ReduceLuck" 2500 and any
        // other word 3000.
        var rateSN = judgeRateSN + ca.luckType switch { "AddLuck" => luckSN, "ReduceLuck" => -luckSN, _ => 0 };
        return Partner.Manager<BattleControlManager>().PRDRandom(rateSN, ca.id);
    }
}
