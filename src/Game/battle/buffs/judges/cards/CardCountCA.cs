/// <summary>The record of a buff that counts the cards of its holder's side.</summary>
public class CardCountCA : BuffRecordDataBaseCA
{
    [Property("包含牌库")] public bool isIncludeDeck;
    [Property("包含手牌")] public bool isIncludeHand;
    [Property("包含墓地")] public bool isIncludeGrave;

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);

    /// <summary>
    /// Each pile adds its matches only if its flag is set. With 3 in the deck, 2 in the hand and 4
    /// in the graveyard, deck and grave flags give 7; no flags give 0.
    /// </summary>
    internal int CountCards(CardSystem cards) =>
        (isIncludeDeck ? CountCardsByTag(cards.deck) : 0) + (isIncludeHand ? CountCardsByTag(cards.hand) : 0) + (isIncludeGrave ? CountCardsByTag(cards.graveyard) : 0);

    private int CountCardsByTag(LinkHead<CardProperty> link)
    {
        var count = 0;
        // An empty pile has no first node and counts 0. Each node must hold an item, as its card
        // is read unchecked.
        for (var node = link.first; node is not null; node = node.next)
            count += CompareTool.CardTagCompare(node.item!.card!, tagList, tagType, false) ? 1 : 0;
        return count;
    }
}
