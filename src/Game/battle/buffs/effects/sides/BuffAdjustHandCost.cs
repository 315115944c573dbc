/// <summary>Changes the cost of cards in the hand.</summary>
public class BuffAdjustHandCost(BuffAdjustHandCostCA ca) : BuffSustain(ca, "AdjustHandCost")
{
    public new BuffAdjustHandCostCA ca = ca;

    public virtual bool Compare(CardProperty card) => true;
}
