public partial class CardSystem
{
    private static readonly StorageCardVO _nullStorage = new(-1, -1, -1, -1, 1, []);

    /// <summary>Used cards by their type, the oldest first.</summary>
    private readonly Dictionary<Enum_Cards.CardType, List<StorageCardVO>> _cardStoragePool = [];

    public void StorageCard(Enum_Cards.CardType type, Card card, int skillId, int skillLv) => StorageCard(type, card, skillId, skillLv, card.owner);

    /// <summary>Remembers a used card, so that a buff can bring it back.</summary>
    public void StorageCard(Enum_Cards.CardType type, Card card, int skillId, int skillLv, Unit? owner)
    {
        var cards = _cardStoragePool.GetNewIfNo(type);
        if (cards.Count > GameSetting.Instance.cardStoragePoolMax)
            cards.RemoveAt(0);
        cards.Add(new(
            card.ca.id, skillId, skillLv, owner is null ? -1 : _battleControlManager.GetRoleIndex(owner), owner?.GetTeamNO() ?? _teamData.GetTeamNO(), [.. card.TagList]));
    }

    /// <summary>One of the remembered cards with fitting tags; it takes one number of the battle's generator when there are any.</summary>
    public StorageCardVO GetStorageCard(Enum_Cards.CardType type, List<CardTagFVO>? tagList, string compareType)
    {
        var fitting = _cardStoragePool.GetValueOrDefault(type)?.FindAll(card => CompareTool.CardTagCompare(card.tagList, tagList, compareType, false));
        return fitting is { Count: > 0 } ? fitting[SafeMath.SafeNumberToInt(fitting.Count * SafeMath.RandomSN())] : _nullStorage;
    }

    /// <summary>A card that was used; a card id of -1 stands for none.</summary>
    public record StorageCardVO(int cardId, int skillId, int skillLv, int ownerIndex, int teamNO, List<CardTagFVO> tagList);
}
