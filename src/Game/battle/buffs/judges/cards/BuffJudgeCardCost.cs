/// <summary>Asks what the card costs by its record. Only three words ask; any other is always met.</summary>
public class BuffJudgeCardCost(BuffJudgeCardCostCA ca) : BuffJudge(ca)
{
    public new BuffJudgeCardCostCA ca = ca;

    protected override bool IsMet(IBuffSystem holder) => ca.condition is not ("Greater" or "Less" or "Equal")
        || snapshot!.targetCard is { } card && Comparison.Holds(ca.condition, card.ca.cost_SN, ca.target_Cost_SN);
}
