/// <summary>Holds a card's cost where it is.</summary>
public class CardBuffLockCost(CardBuffLockCostCA ca) : BuffSustain(ca)
{
    public new CardBuffLockCostCA ca = ca;
}
