/// <summary>Takes the cards of one unit out of the battle.</summary>
public class BuffDestoryCardByUnit(BuffDestoryCardByUnitCA ca) : BuffBase(ca)
{
    public new BuffDestoryCardByUnitCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        Banish(cards.hand, ca.isIncludeHand, true);
        Banish(cards.deck, ca.isIncludeDeck, false);
        Banish(cards.graveyard, ca.isIncludeGrave, false);
        return 0;
    }

    private void Banish(LinkHead<CardProperty> pile, bool isIncluded, bool isInHand)
    {
        if (isIncluded)
            foreach (var card in CardPick.Of(pile))
                if (card.card?.owner?.ca.id == ca.unitId.id)
                    card.card.Banished(isInHand);
    }
}
