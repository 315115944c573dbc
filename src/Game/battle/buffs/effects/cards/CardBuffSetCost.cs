/// <summary>Changes what the card that holds it costs.</summary>
public class CardBuffSetCost(CardBuffSetCostCA ca) : BuffBase(ca)
{
    public new CardBuffSetCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as CardProperty)?.AddCostSN(ca.cost_SN, ca.isTempCost);
        return 0;
    }
}
