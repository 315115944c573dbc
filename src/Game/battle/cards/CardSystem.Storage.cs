public partial class CardSystem
{
    private static readonly StorageCardVO NullStorage = new(-1, -1, -1, -1, 1, []);

    /// <summary>Used cards by type, oldest first.</summary>
    private readonly Dictionary<Enum_Cards.CardType, List<StorageCardVO>> _cardStoragePool = [];

    public void StorageCard(Enum_Cards.CardType type, Card card, int skillId, int skillLv) => StorageCard(type, card, skillId, skillLv, card.owner);

    /// <summary>Stores a used card, so that a buff can bring it back.</summary>
    public void StorageCard(Enum_Cards.CardType type, Card card, int skillId, int skillLv, Unit? owner)
    {
        var cards = _cardStoragePool.GetNewIfNo(type);
        if (cards.Count > GameSetting.Instance.cardStoragePoolMax)
            cards.RemoveAt(0);
        cards.Add(new(
            card.ca.id, skillId, skillLv, owner is null ? -1 : Battle.GetRoleIndex(owner), owner?.GetTeamNO() ?? _teamData.GetTeamNO(), [.. card.TagList]));
    }

    /// <summary>A random one of the stored cards with matching tags. Draws one random number if there are any.</summary>
    public StorageCardVO GetStorageCard(Enum_Cards.CardType type, List<CardTagFVO>? tagList, string compareType)
    {
        var fitting = _cardStoragePool.GetValueOrDefault(type)?.FindAll(card => CompareTool.CardTagCompare(card.tagList, tagList, compareType, false));
        return fitting is { Count: > 0 } ? fitting[SafeMath.SafeNumberToInt(fitting.Count * SafeMath.RandomSN())] : NullStorage;
    }

    /// <summary>A used card; a card id of -1 means none.</summary>
    public record StorageCardVO(int cardId, int skillId, int skillLv, int ownerIndex, int teamNO, List<CardTagFVO> tagList);
}
