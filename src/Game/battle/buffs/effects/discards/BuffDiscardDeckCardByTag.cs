/// <summary>Discards cards with certain tags from the deck.</summary>
public class BuffDiscardDeckCardByTag(BuffDiscardDeckCardByTagCA ca) : BuffDiscardCardByTag(ca)
{
    public new BuffDiscardDeckCardByTagCA ca => (BuffDiscardDeckCardByTagCA)base.ca;

    protected override void Discard(CardSystem cards)
    {
        if (ca.cardNum < 1 || cards.deck.count < 1)
            return;
        var chosen = Choose(CardPick.Of(cards.deck));
        foreach (var card in CardPick.InPlace(chosen))
        {
            card.card?.DeckToGrave();
            AddToTarget();
        }
        Note(chosen.Count);
    }
}

/// <summary>The record of cards that are discarded from the deck by their tags.</summary>
public class BuffDiscardDeckCardByTagCA : BuffDiscardCardByTagCA;
