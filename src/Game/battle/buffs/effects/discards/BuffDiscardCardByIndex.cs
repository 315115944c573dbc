/// <summary>Discards the card at one position in the hand.</summary>
public class BuffDiscardCardByIndex(BuffDiscardCardByIndexCA ca) : BuffDiscardCard(ca)
{
    public new BuffDiscardCardByIndexCA ca => (BuffDiscardCardByIndexCA)base.ca;

    protected override void Discard(CardSystem cards)
    {
        var hand = CardPick.Of(cards.hand);
        var place = ca.handIndex < 0 ? ca.handIndex + hand.Count : ca.handIndex;
        if (place < 0 || place >= hand.Count || place >= DataManager.Current.battleConfig!.ca.handCardNumMaxFinal)
            return;
        var wanted = ca.handIndex;
        foreach (var card in hand)
        {
            if (!CompareTool.CardHandIndexCompare(card.handIndexLogical, hand.Count, wanted))
                continue;
            if (ca.isExcludeSelf && card.card?.owner == owner)
            {
                wanted += wanted >= 1 ? 1 : -1;
                continue;
            }
            DiscardOne(card);
            Note(1);
            return;
        }
    }
}

/// <summary>The record of a discard by position.</summary>
public class BuffDiscardCardByIndexCA : BuffDiscardCardCA
{
    /// <summary>The index from 0, or from -1 for the last card backwards.</summary>
    [Property("手牌位置")] public int handIndex;

    [Property("排除自身卡牌")] public bool isExcludeSelf;
}
