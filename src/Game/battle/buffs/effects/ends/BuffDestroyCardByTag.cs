/// <summary>Removes cards with certain tags from the battle.</summary>
public class BuffDestroyCardByTag(BuffDestroyCardByTagCA ca) : BuffBase(ca)
{
    public new BuffDestroyCardByTagCA ca => (BuffDestroyCardByTagCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        var wanted = SafeMath.SafeNumberToInt(Formula.GetValueSN(ca.source, ca.customDataTag, ca.cardNumRate_SN, snapshot!, target, owner));
        var all = Included(cards);
        var chosen = all.FindAll(IsMeant);
        CardPick.Keep(chosen, wanted, false);
        if (ca.isRandomMakeUp && chosen.Count < wanted)
        {
            var others = all.FindAll(card => !chosen.Contains(card));
            CardPick.Keep(others, wanted - chosen.Count, true);
            chosen.AddRange(others);
        }
        var isFromHand = false;
        foreach (var card in CardPick.InPlace(chosen))
            isFromHand |= Banish(card, card.card!);
        if (isFromHand)
            cards.HandleHandIndexLogical();
        return 0;
    }

    private List<CardProperty> Included(CardSystem cards)
    {
        var all = new List<CardProperty>();
        foreach (var (pile, isIncluded) in new[] { (cards.deck, ca.isIncludeDeck), (cards.graveyard, ca.isIncludeGrave), (cards.hand, ca.isIncludeHand) })
            if (isIncluded)
                all.AddRange(CardPick.From(pile.first).FindAll(node => !snapshot!.IsSourceCard(node)).ConvertAll(static node => node.item!));
        return all;
    }

    private bool IsMeant(CardProperty card) =>
        CardPick.HasTags(card, ca.tagList, ca.tagType) && IsOfTarget(card)
        && (card.state != Enum_Cards.CardViewState.InHand || ca.handBuffId.id < 1 || card.buffSystem.GetSpecifiedBuff(ca.handBuffId.id) is not null);

    private bool IsOfTarget(CardProperty card) => ca.targetType switch
    {
        "Everyone" => true,
        "Self" => target is Unit unit && card.card?.owner?.ca.id == unit.ca.id,
        "ExceptSelf" => target is Unit unit && card.card?.owner?.ca.id != unit.ca.id,
        _ => false,
    };

    private bool Banish(CardProperty card, Card own)
    {
        var place = card.state;
        var isInHand = place == Enum_Cards.CardViewState.InHand;
        if (ca.buffId.id > 0)
            AddNext(ca.buffId.id, own.owner);
        if (card.state != place)
            return false;
        if (ca.effectId.id > 0)
            own.SetDestroyEffectId(ca.effectId.id);
        (own.temporaryViewHideDelay, own.temporaryViewDestroyDelay) = (ca.hideViewDelay, ca.destroyViewDelay);
        own.Banished(isInHand);
        return isInHand;
    }
}

/// <summary>The record of a buff that removes cards by their tags.</summary>
public class BuffDestroyCardByTagCA : DestroyCardsCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
    [Choice<Enum_Buff.DamageSource>("数量来源")] public string source = nameof(Enum_Buff.DamageSource.FixedValue);
    [Property("自定义数据标签")] public string customDataTag = "";
    [Property("数量")] public long cardNumRate_SN = 10000;
    [Reference<BuffFactory>("拥有者添加buff")] public FactoryOrder buffId = new();

    /// <summary>The name of an <see cref="Enum_Buff.TargetType"/>: whose cards.</summary>
    [Choice<Enum_Buff.TargetType>("目标")] public string targetType = nameof(Enum_Buff.TargetType.Everyone);

    /// <summary>Cards in the hand are removed only if they hold this buff.</summary>
    [Reference<BuffFactory>("手牌需持有buff")] public FactoryOrder handBuffId = new();

    [Property("不足时随机")] public bool isRandomMakeUp;
    [Reference<EffectFactory>("销毁特效")] public FactoryOrder effectId = new();
    [Property("隐藏延迟")] public int hideViewDelay = -1;
    [Property("销毁延迟")] public int destroyViewDelay = -1;
}
