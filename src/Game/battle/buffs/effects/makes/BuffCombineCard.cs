/// <summary>Strengthens cards with certain tags by the number of cards with other tags in the deck.</summary>
public class BuffCombineCard(BuffCombineCardCA ca) : BuffCombineCardBase(ca)
{
    private int _count;

    public new BuffCombineCardCA ca => (BuffCombineCardCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _count = 0;
    }

    public override void OnInitCardsOver()
    {
        if (CardPick.CardsOf(target) is not { } cards)
            return;
        var deck = CardPick.Of(cards.deck);
        _count += deck.Count(card => CardPick.HasTags(card, ca.tagList, ca.checkTagType));
        deck.ForEach(OnCopyCard);
    }

    public override void OnCopyCard(CardProperty cardProperty)
    {
        if (!CardPick.HasTags(cardProperty, ca.targetTagList, ca.checkTargetTagType) || ProduceNext(ca.targetBuffId.id, target) is not { } next)
            return;
        if (next is BuffSustain lasting)
            lasting.SetLevel(_count, false);
        else if (next is BuffDamage damage)
            damage.SetLevel(_count);
        cardProperty.AddBuff(next);
    }
}

/// <summary>The record of which cards strengthen which.</summary>
public class BuffCombineCardCA : BuffCombineCardBaseCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("羁绊标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string checkTagType = nameof(Enum_Buff.CheckTagType.And);

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("目标标签列表", Columns = "tagId")] public List<CardTagFVO> targetTagList = [];

    [Choice<Enum_Buff.CheckTagType>("目标检索方式")] public string checkTargetTagType = nameof(Enum_Buff.CheckTagType.And);
    [Reference<BuffFactory>("目标卡牌buff")] public FactoryOrder targetBuffId = new();
}
