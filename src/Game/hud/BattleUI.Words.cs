using System.Globalization;
using System.Text;
using CardNode = R.LinkNode<CardProperty>;

// The panel that describes the pressed card.
public partial class BattleUI
{
    private const string DescriptionPanel = "UI/Battle/Prefab/CardDes";

    public CardDes? cardDes;
    private bool _isDescriptionOpen;

    /// <summary>Opens the panel for a card, or for the pressed one.</summary>
    public void OpenCardDes(CardProperty? cardProperty, float offsetX, float offsetY)
    {
        cardProperty ??= _currentPressCard?.cardProperty;
        if (_isDescriptionOpen || cardProperty?.card is null || Holds(cardProperty.buffSystem, "CardViewBanDescription"))
            return;
        _isDescriptionOpen = true;
        UI.Open(DescriptionPanel, Describe(cardProperty, offsetX, offsetY));
    }

    public void CloseCardDes()
    {
        if (!_isDescriptionOpen)
            return;
        _isDescriptionOpen = false;
        UI.ClosePanel(false, DescriptionPanel);
    }

    /// <summary>The skills of the cards in a list.</summary>
    public List<int> GetCardSystemData(CardNode? node)
    {
        var skills = new List<int>();
        for (; node is not null; node = node.next)
            if (node.item!.card?.skillCA is { } skill)
                skills.Add(skill.id);
        return skills;
    }

    private string Describe(CardProperty property, float offsetX, float offsetY)
    {
        var card = property.card!;
        var leader = card.isLeaderCard ? 1 : 0;
        var text = new StringBuilder();
        text.Append(CultureInfo.InvariantCulture, $"{{\"id\":\n{card.skillCA?.id ?? 0}");
        text.Append(",\"cardDes\":\"").Append(StringTool.Escaped(property.GetCardDes())).Append('"');
        text.Append(CultureInfo.InvariantCulture, $",\"captain\":{leader},\"isLeaderCard\":{leader},\"type\":1");
        text.Append(",\"tag\":\"").Append(StringTool.Escaped(_currentPlayerTeamData!.GetCardTag(card))).Append('"');
        text.Append(",\"Deck\":[").AppendJoin(',', GetCardSystemData(Cards!.deck.first)).Append(']');
        text.Append(",\"Hand\":[").AppendJoin(',', GetCardSystemData(Cards.hand.first)).Append(']');
        text.Append(",\"Grave\":[").AppendJoin(',', GetCardSystemData(Cards.graveyard.first)).Append(']');
        foreach (var (name, value) in OwnProperty(property)?.propertyDic ?? [])
            text.Append(CultureInfo.InvariantCulture, $",\"{name}\":{SafeMath.SafeNumberToFloat(value.GetValueSN())}");
        text.Append(CultureInfo.InvariantCulture, $",\"offsetX\":{offsetX},\"offsetY\":{offsetY}}}");
        return text.ToString();
    }

    // The numbers of the battle's own card, not of its copy.
    private Property? OwnProperty(CardProperty copy) =>
        Cards!.GetCardPropertyByCardUniqueId(copy.cardUniqueId)?.property
        ?? (copy.cardUniqueId == _leaderCard.cardProperty?.cardUniqueId ? Cards.leaderCard?.property : null);
}
