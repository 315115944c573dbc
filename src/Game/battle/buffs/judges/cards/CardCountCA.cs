/// <summary>The record of a buff that counts the cards of its holder's side.</summary>
public class CardCountCA : BuffRecordDataBaseCA
{
    public bool isIncludeDeck;
    public bool isIncludeHand;
    public bool isIncludeGrave;
    public List<CardTagFVO> tagList = [];

    /// <summary>The name of an <see cref="Enum_Buff.CheckTagType"/>.</summary>
    public string tagType = "";

    internal int CountCards(CardSystem cards) =>
        (isIncludeDeck ? CountCardNumByTag(cards.deck) : 0) + (isIncludeHand ? CountCardNumByTag(cards.hand) : 0) + (isIncludeGrave ? CountCardNumByTag(cards.graveyard) : 0);

    private int CountCardNumByTag(LinkHead<CardProperty> link)
    {
        var count = 0;
        for (var node = link.first; node is not null; node = node.next)
            count += CompareTool.CardTagCompare(node.item!.card!, tagList, tagType, false) ? 1 : 0;
        return count;
    }
}
