/// <summary>Gives a buff to all of its owner's cards in some piles.</summary>
public class CardBuffAddBuffToLocation(CardBuffAddBuffToLocationCA ca) : BuffBase(ca)
{
    public new CardBuffAddBuffToLocationCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(owner) is not { } cards || ca.buff.id < 1)
            return 0;
        foreach (var (pile, isIncluded) in new[] { (cards.deck, ca.isIncludeDeck), (cards.hand, ca.isIncludeHand), (cards.graveyard, ca.isIncludeGrave) })
            if (isIncluded)
                foreach (var card in CardPick.Of(pile).FindAll(card => card.card?.owner == owner))
                    if (ProduceNext(ca.buff.id, target) is { } next)
                        card.AddBuff(next);
        return 0;
    }
}
