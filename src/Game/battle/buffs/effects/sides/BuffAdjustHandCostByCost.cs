/// <summary>Changes the cost of dear cards, or of cheap ones.</summary>
public class BuffAdjustHandCostByCost(BuffAdjustHandCostByCostCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCostByCostCA ca = ca;

    public override bool Compare(CardProperty card) => ca.condition switch
    {
        "Greater" => card.card?.ca.cost_SN > ca.target_Cost_SN,
        "Less" => card.card?.ca.cost_SN < ca.target_Cost_SN,
        "Equal" => card.card?.ca.cost_SN == ca.target_Cost_SN,
        _ => true,
    };
}
