/// <summary>Removes cards in the selected piles from the battle.</summary>
public abstract class DestroyCards(DestroyCardsCA ca) : BuffBase(ca)
{
    public new DestroyCardsCA ca => (DestroyCardsCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        if (ca.isIncludeHand)
            Banish(cards.hand, true);
        if (ca.isIncludeDeck)
            Banish(cards.deck, false);
        if (ca.isIncludeGrave)
            Banish(cards.graveyard, false);
        return 0;
    }

    protected abstract void Banish(LinkHead<CardProperty> pile, bool isInHand);
}

/// <summary>The record of the piles from which cards are removed.</summary>
public abstract class DestroyCardsCA : BuffBaseCA
{
    [Property("包含手牌")] public bool isIncludeHand;
    [Property("包含牌库")] public bool isIncludeDeck;
    [Property("包含墓地")] public bool isIncludeGrave;
}
