/// <summary>Turns the cards of one skill into those of another.</summary>
public class BuffExchangeCard(BuffExchangeCardCA ca) : BuffBase(ca)
{
    public new BuffExchangeCardCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards)
            ca.Exchange(cards, ca.destinationCardID.id, ca.isFindOriginalCard, ca.isChangeOrigin);
        return 0;
    }
}
