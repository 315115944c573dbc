/// <summary>Discards cards from the deck, starting at one position.</summary>
public class BuffDiscardDeckByIndex(BuffDiscardDeckByIndexCA ca) : BuffRecordDataBase(ca)
{
    public new BuffDiscardDeckByIndexCA ca => (BuffDiscardDeckByIndexCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards || ca.cardNum < 1 || ca.deckIndex == 0 || cards.deck.count < Math.Abs(ca.deckIndex))
            return 0;
        var deck = CardPick.Of(cards.deck);
        if (ca.deckIndex < 0)
            deck.Reverse();
        foreach (var card in CardPick.InPlace([.. deck.Skip(Math.Abs(ca.deckIndex) - 1).Take(ca.cardNum)]))
        {
            card.card?.DeckToGrave();
            if (ca.buffId.id > 0)
                AddNext(ca.buffId.id, target);
            RecordData(SafeMath.safeNumberTime, false);
        }
        return 0;
    }
}

/// <summary>The record of a discard from a position in the deck.</summary>
public class BuffDiscardDeckByIndexCA : BuffRecordDataBaseCA
{
    [Property("数量")] public int cardNum = 1;
    [Reference<BuffFactory>("目标添加buff")] public FactoryOrder buffId = new();

    /// <summary>The position from 1 for the top card, or from -1 for the bottom card upwards.</summary>
    [Property("牌库位置")] public int deckIndex = 1;
}
