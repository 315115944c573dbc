/// <summary>Discards cards with certain tags.</summary>
public class BuffDiscardCardByTag(BuffDiscardCardByTagCA ca) : BuffDiscardCard(ca)
{
    public new BuffDiscardCardByTagCA ca => (BuffDiscardCardByTagCA)base.ca;

    protected override void Discard(CardSystem cards)
    {
        if (ca.cardNum < 1 || cards.hand.count < 1)
            return;
        var hand = CardPick.Of(cards.hand);
        if (IsAll(hand))
        {
            foreach (var card in CardPick.InPlace(hand))
                Throw(card);
            for (var left = hand.Count; left > 0; left--)
                AddToTarget();
            Note(hand.Count);
            return;
        }
        var chosen = Choose(hand);
        foreach (var card in CardPick.InPlace(chosen))
            DiscardOne(card);
        Note(chosen.Count);
    }

    private bool IsAll(List<CardProperty> from) => ca.cardNum >= from.Count && ca.isDiscardOther;

    /// <summary>The cards that match, and random others if there are too few.</summary>
    protected List<CardProperty> Choose(List<CardProperty> from)
    {
        if (IsAll(from))
            return from;
        var (chosen, others) = (new List<CardProperty>(), new List<CardProperty>());
        foreach (var card in from)
        {
            if (chosen.Count == ca.cardNum)
                break;
            var isMeant = CardPick.HasTags(card, ca.tagList, ca.tagType) && ca.judgeType != "All" && CardPick.HasCost(card, ca.judgeType, ca.cost_SN);
            (isMeant ? chosen : others).Add(card);
        }
        if (ca.isDiscardOther)
            chosen.AddRange(DrawSome(others, ca.cardNum - chosen.Count));
        return chosen;
    }
}

/// <summary>The record of cards that are discarded by their tags.</summary>
public class BuffDiscardCardByTagCA : BuffDiscardCardCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId", For = BuffFactory.DiscardByTag, After = nameof(discardBuff))]
    [Property("标签列表", Columns = "tagId", For = BuffFactory.DiscardFromDeckByTag, After = nameof(tag))]
    public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Property("比较费用")] public long cost_SN;
    [Choice<Enum_Buff.JudgeType>("费用条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("不足时随机弃牌")] public bool isDiscardOther;
}
