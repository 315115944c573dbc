/// <summary>Triggers when a card is about to be played.</summary>
public class BuffTriggerBeforeUseCard(BuffTriggerBeforeUseCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.BeforeUseCard);

/// <summary>The record of a buff that triggers when a card is about to be played.</summary>
public class BuffTriggerBeforeUseCardCA : BuffTriggerCardBaseCA;

/// <summary>Triggers when a card turns into another one.</summary>
public class BuffTriggerChangeCard(BuffTriggerChangeCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_ChangeCard);

/// <summary>The record of a buff that triggers when a card turns into another one.</summary>
public class BuffTriggerChangeCardCA : BuffTriggerCardBaseCA;

/// <summary>Triggers when a card is discarded.</summary>
public class BuffTriggerDiscard(BuffTriggerDiscardCA ca) : BuffTriggerBase(ca, Enum_Event.DiscardCard)
{
    public new BuffTriggerDiscardCA ca => (BuffTriggerDiscardCA)base.ca;

    public override void AddListener() => eventManager.AddListener<Card, bool, bool>(_triggerEvent, ListenerCallBack);

    private void ListenerCallBack(Card card, bool isSkill, bool isDiscardButton)
    {
        if (ca.isIgnoreDeadCard && card.owner is not { isAlive: true })
            return;
        if (ca.isIncludeSkill != isSkill && ca.isIncludeDiscardBtn != isDiscardButton)
            return;
        snapshot!.SetTargetCard(card, -1);
        snapshot.actionData?.SetCard(card);
        AddBuff();
    }
}

/// <summary>The record of a trigger for discarded cards. One matching flag is enough.</summary>
public class BuffTriggerDiscardCA : BuffTriggerCardBaseCA
{
    [Property("包含技能")] public bool isIncludeSkill = true;
    [Property("包含弃牌按钮")] public bool isIncludeDiscardBtn = true;
}

/// <summary>Triggers when a card is created.</summary>
public class BuffTriggerDrawCard(BuffTriggerDrawCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_CreateCard);

/// <summary>The record of a trigger for created cards.</summary>
public class BuffTriggerDrawCardCA : BuffTriggerCardBaseCA;

/// <summary>Triggers when a card leaves the battle.</summary>
public class BuffTriggerExiled(BuffTriggerExiledCA ca) : BuffTriggerCardBase(ca, Enum_Event.ExiledCard);

/// <summary>The record of a buff that triggers when a card leaves the battle.</summary>
public class BuffTriggerExiledCA : BuffTriggerCardBaseCA;

/// <summary>Triggers when a card enters a hand.</summary>
public class BuffTriggerGetCard(BuffTriggerGetCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_GetCardInHand);

/// <summary>The record of a trigger for cards that enter a hand.</summary>
public class BuffTriggerGetCardCA : BuffTriggerCardBaseCA;

/// <summary>Triggers when a hand gets a new card, or one of its cards changes.</summary>
public class BuffTriggerGetCardInHandByAnyWay(BuffTriggerCardBaseCA ca) : BuffTriggerCardBase(ca, Enum_Event.GetCardInHand_AnyWay);

/// <summary>Triggers when a hand loses a card in any way.</summary>
public class BuffTriggerLoseCardFromHandByAnyWay(BuffTriggerCardBaseCA ca) : BuffTriggerCardBase(ca, Enum_Event.LoseCardFromHand_AnyWay);

/// <summary>Triggers when its side's hand holds several copies of a new card, and plays an effect on all of them.</summary>
public class BuffTriggerSameCardInHand(BuffTriggerSameCardInHandCA ca) : BuffTriggerCardBase(ca, Enum_Event.GuildanceCondition_GetCardInHand)
{
    public new BuffTriggerSameCardInHandCA ca => (BuffTriggerSameCardInHandCA)base.ca;

    public override void ListenerCallBack(CardProperty cardProperty)
    {
        if (CardPick.CardsOf(target) is not { } cards || cardProperty.card is not { ca.id: var id })
            return;
        var same = CardPick.Of(cards.hand).FindAll(card => CardSystem.IsSameCard(card.card!.ca.id, id));
        if (!Comparison.HoldsOrGreater(ca.judgeType, same.Count, ca.handCount))
            return;
        SetCard(cardProperty);
        foreach (var card in CardPick.InPlace(same))
            Show(card);
    }

    private void Show(CardProperty card)
    {
        var effect = ProduceNext(ca.cardEffect.id, target);
        if (effect is CardViewBuffEffect)
            card.AddBuff(effect);
        else
            effect?.Recycle();
    }
}

/// <summary>The record of a trigger for several copies of a card in the hand.</summary>
public class BuffTriggerSameCardInHandCA : BuffTriggerCardBaseCA
{
    [Choice<Enum_Buff.JudgeType>("判断条件")] public string judgeType = nameof(Enum_Buff.JudgeType.Greater);
    [Property("相同手牌数量")] public int handCount;
    [Reference<BuffFactory>("卡牌特效", "卡牌特效")] public FactoryOrder cardEffect = new();
}

/// <summary>Triggers when a card has been played, except for the card that triggered it last; at first that is the one that gave the buff.</summary>
public class BuffTriggerUseCard(BuffTriggerUseCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.AfterUseCard)
{
    public new BuffTriggerUseCardCA ca => (BuffTriggerUseCardCA)base.ca;

    public override void ListenerCallBack(CardProperty cardProperty)
    {
        if (cardProperty.cardUniqueId != -1 && snapshot!.actionData?.sourceCard?.cardProperty?.cardUniqueId == cardProperty.cardUniqueId)
            return;
        Aim(cardProperty.card, !ca.isNotUseCardActionData);
        var isDead = ca.isIgnoreDeadCard && cardProperty.card?.owner is not { isAlive: true };
        if (!isDead && (!ca.isLeaderCard || cardProperty.isLeaderCard))
            AddBuff();
    }
}

/// <summary>The record of a buff that triggers when a card was played.</summary>
public class BuffTriggerUseCardCA : BuffTriggerCardBaseCA
{
    /// <summary>Only leaders' cards count.</summary>
    [Property("队长技触发")] public bool isLeaderCard;

    /// <summary>The other buff doesn't get the data of the card's action.</summary>
    [Property("不使用卡牌属性|不使用卡牌的ActionData")] public bool isNotUseCardActionData;
}

/// <summary>Triggers when several cards with certain tags have been played in a row.</summary>
public class BuffTriggerUseSameCardByTag(BuffTriggerUseSameCardByTagCA ca) : BuffTriggerUseSameCard(ca)
{
    public new BuffTriggerUseSameCardByTagCA ca => (BuffTriggerUseSameCardByTagCA)base.ca;

    public override void ListenerCallBack(CardProperty cardProperty) =>
        Count(cardProperty, CardPick.HasTags(cardProperty, ca.tagList, ca.tagType));
}

/// <summary>The record of a trigger for several cards with certain tags in a row.</summary>
public class BuffTriggerUseSameCardByTagCA : BuffTriggerUseSameCardCA
{
    [Summary(typeof(BuffFactory), nameof(BuffFactory.ShowTagDetail))]
    [Property("标签列表", Columns = "tagId")] public List<CardTagFVO> tagList = [];

    [Choice<Enum_Buff.CheckTagType>("检索方式")] public string tagType = nameof(Enum_Buff.CheckTagType.And);
}
