/// <summary>Changes the cost of cards with certain tags.</summary>
public class BuffAdjustHandCostByTag(BuffAdjustHandCostByTagCA ca) : BuffAdjustHandCost(ca)
{
    public new BuffAdjustHandCostByTagCA ca = ca;

    public override bool Compare(CardProperty card) => card.card is { } held && CompareTool.CardTagCompare(held, ca.tagList, ca.tagType, false);
}
