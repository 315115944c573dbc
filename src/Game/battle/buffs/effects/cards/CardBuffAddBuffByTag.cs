/// <summary>Gives a buff to cards with certain tags.</summary>
public class CardBuffAddBuffByTag(CardBuffAddBuffByTagCA ca) : CardBuffAddBuff(ca)
{
    public new CardBuffAddBuffByTagCA ca => (CardBuffAddBuffByTagCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        var found = From(cards).FindAll(IsMeant);
        for (var left = ca.cardNum; left > 0 && found.Count > 0; left--)
        {
            var place = CardPick.Draw(found.Count);
            var card = found[place];
            AddToCard(ca.buffId.id, card);
            if (!ca.isRepeatable || !IsMeant(card))
                found.RemoveAt(place);
        }
        return 0;
    }

    private List<CardProperty> From(CardSystem cards)
    {
        List<CardProperty> leader = cards.leaderCard is { } card ? [card] : [];
        return ca.from switch
        {
            "Deck" => CardPick.Of(cards.deck),
            "Hand" => CardPick.Of(cards.hand),
            "Grave" => CardPick.Of(cards.graveyard),
            "LeaderCard" => leader,
            "AllCard" => [.. CardPick.Of(cards.deck), .. CardPick.Of(cards.hand), .. CardPick.Of(cards.graveyard), .. leader],
            _ => [],
        };
    }

    private bool IsMeant(CardProperty card) => CardPick.HasTags(card, ca.tagList, ca.tagType) && (target is not Unit unit || ca.targetType switch
    {
        "Self" => card.card?.owner?.ca.id == unit.ca.id,
        "ExceptSelf" => card.card?.owner?.ca.id != unit.ca.id,
        _ => true,
    });
}

/// <summary>The record of a buff for cards by their tags.</summary>
public class CardBuffAddBuffByTagCA : BuffBaseCA
{
    [Choice<Enum_Cards.CardPositionType>("来源")] public string from = nameof(Enum_Cards.CardPositionType.Deck);

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("数量")] public int cardNum;

    /// <summary>A card may get the buff more than once.</summary>
    [Property("可重复")] public bool isRepeatable;

    /// <summary>The name of an <see cref="Enum_Buff.TargetType"/>: whose cards.</summary>
    [Choice<Enum_Buff.TargetType>("目标")] public string targetType = nameof(Enum_Buff.TargetType.Everyone);

    [BuffOf("buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();

    [RegisteredByScripts] public FactoryOrder cardId = new();
}
