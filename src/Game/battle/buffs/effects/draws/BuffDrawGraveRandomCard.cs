/// <summary>Returns cards from the graveyard.</summary>
public class BuffDrawGraveRandomCard(BuffDrawGraveRandomCardCA ca) : BuffBase(ca)
{
    private long _drawCardCount;

    public new BuffDrawGraveRandomCardCA ca => (BuffDrawGraveRandomCardCA)base.ca;

    public override void CountSkillParam() => _drawCardCount = ParamOr(ca.cardNumRateTag, ca.cardNum_SN);

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        cards.InHandStart();
        foreach (var node in CardPick.InPlace(Choose(cards)))
            Place(cards, node);
        cards.InHandOver();
        return 0;
    }

    private List<LinkNode<CardProperty>> Choose(CardSystem cards)
    {
        var wanted = SafeMath.SafeNumberToInt(_drawCardCount);
        if (ca.where2Search == "ToHand")
            wanted = Math.Min(wanted, Math.Max(0, cards.GetHandCardNumLeft()));
        var all = CardPick.From(cards.graveyard.first);
        if (wanted >= all.Count && ca.isRandom)
            return all;
        var found = all.FindAll(node => IsMeant(node.item!));
        var others = all.FindAll(node => !IsMeant(node.item!));
        CardPick.Keep(found, wanted, true);
        if (ca.isRandom && found.Count < wanted)
        {
            CardPick.Keep(others, wanted - found.Count, true);
            found.AddRange(others);
        }
        return all.FindAll(found.Contains);
    }

    private bool IsMeant(CardProperty card) =>
        ca.maskCard.id > 0 && CardSystem.IsSameCard(card.card?.ca.id ?? 0, ca.maskCard.id)
        || CardPick.HasTags(card, ca.maskTagList, ca.maskTagType) && CardPick.HasCost(card, ca.condition, ca.cost_SN);

    private void Place(CardSystem cards, LinkNode<CardProperty> node)
    {
        var card = node.item!;
        node.Detach();
        if (ca.where2Search == "ToHand")
            cards.SearchGraveCard(node, Enum_Cards.CardViewState.SearchFromGrave, ca.isTop);
        else if (ca.where2Search == "ToDeck")
            cards.SearchGraveCard(node, Enum_Cards.CardViewState.SearchFromGraveToDeck, ca.isTop);
        else
            cards.TopGraveCard(node, ca.isTop);
        BuffDrawCardBase.NoteCard(card, AddSnapshotValueSN);
        snapshot!.SetTargetCard(card.card, -1);
        if (ca.buffId.id > 0)
            AddNext(ca.buffId.id, card);
        if (ca.targetBuffId.id > 0)
            AddNext(ca.targetBuffId.id, target);
    }
}

/// <summary>The record of cards that return from the graveyard.</summary>
public class BuffDrawGraveRandomCardCA : BuffBaseCA
{
    [Reference<CardFactory>("指定卡牌")] public FactoryOrder maskCard = new();

    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> maskTagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string maskTagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("数量")] public long cardNum_SN = 10000;
    [Property("数量标签")] public string cardNumRateTag = "";
    [Choice<Enum_Buff.Condition>("费用条件")] public string condition = nameof(Enum_Buff.Condition.All);
    [Property("比较费用")] public long cost_SN = 10000;
    [BuffOf("卡牌添加buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();
    [Reference<BuffFactory>("目标添加buff")] public FactoryOrder targetBuffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.SearchGrave"/>: the cards' destination.</summary>
    [Choice<Enum_Buff.SearchGrave>("去向")] public string where2Search = nameof(Enum_Buff.SearchGrave.ToHand);

    [Property("置顶")] public bool isTop;
    [Property("不足时随机")] public bool isRandom;
}
