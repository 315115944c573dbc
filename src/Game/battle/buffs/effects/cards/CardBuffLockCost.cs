/// <summary>Holds a card's cost where it is.</summary>
public class CardBuffLockCost(CardBuffLockCostCA ca) : BuffSustain(ca, "LockCardCost")
{
    public new CardBuffLockCostCA ca = ca;
}
