/// <summary>Discards cards of the deck with certain tags.</summary>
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

/// <summary>The record of cards of the deck that are discarded by their tags.</summary>
public class BuffDiscardDeckCardByTagCA : BuffDiscardCardByTagCA;
