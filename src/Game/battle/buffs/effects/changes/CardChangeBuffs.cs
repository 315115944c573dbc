/// <summary>Replaces its holder's cards of one skill by those of another while it lasts.</summary>
public class BuffChangeCardLasting(BuffChangeCardLastingCA ca) : BuffSustain(ca, "ExchangeCard")
{
    public new BuffChangeCardLastingCA ca => (BuffChangeCardLastingCA)base.ca;
}

/// <summary>The record of a card that another one replaces, each by its skill.</summary>
public class BuffChangeCardLastingCA : BuffSustainCA
{
    [Reference<SkillFactory>("原技能")] public FactoryOrder originalCardID = new();
    [Reference<SkillFactory>("目标技能")] public FactoryOrder destinationCardID = new();
}

/// <summary>Changes cards back into those of their original skills.</summary>
public class BuffChangeCardToOriginal(BuffChangeCardToOriginalCA ca) : BuffBase(ca)
{
    public new BuffChangeCardToOriginalCA ca => (BuffChangeCardToOriginalCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards)
            ca.Exchange(cards, ca.originalCardID.id, true, false);
        return 0;
    }
}

/// <summary>The record of cards that are changed back.</summary>
public class BuffChangeCardToOriginalCA : CardExchangeCA;

/// <summary>Turns the cards of one skill into those of another.</summary>
public class BuffExchangeCard(BuffExchangeCardCA ca) : BuffBase(ca)
{
    public new BuffExchangeCardCA ca => (BuffExchangeCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards)
            ca.Exchange(cards, ca.destinationCardID.id, ca.isFindOriginalCard, ca.isChangeOrigin);
        return 0;
    }
}

/// <summary>The record of cards that become others.</summary>
public class BuffExchangeCardCA : CardExchangeCA
{
    [Reference<SkillFactory>("目标技能", After = nameof(originalCardID))] public FactoryOrder destinationCardID = new();

    /// <summary>Compares a card's original skill, not its current one.</summary>
    [Property("检索初始卡牌")] public bool isFindOriginalCard;

    /// <summary>The change is permanent: the card doesn't change back later.</summary>
    [Property("改变初始卡牌", After = nameof(isDispelAll))] public bool isChangeOrigin;
}

/// <summary>Turns one card into that of another skill.</summary>
public class BuffExchangeCardById(BuffExchangeCardByIdCA ca) : BuffBase(ca)
{
    public new BuffExchangeCardByIdCA ca => (BuffExchangeCardByIdCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.destinationCardID.id > 0 && target is CardProperty { card: { owner: not null, skillCA: { } skill } } held && CardPick.CardsOf(target) is { } cards)
            cards.ExchangeCard(held, skill.id, ca.destinationCardID.id, ca.isDispelAll, true, false, ca.isChangeOrigin);
        return 0;
    }
}

/// <summary>The record of a card that becomes another.</summary>
public class BuffExchangeCardByIdCA : BuffBaseCA
{
    [Reference<SkillFactory>("目标技能")] public FactoryOrder destinationCardID = new();
    [Property("驱散所有buff")] public bool isDispelAll;
    [Property("改变初始卡牌")] public bool isChangeOrigin;
}

/// <summary>The record of which cards change: their pile, and what else happens to them.</summary>
public class CardExchangeCA : BuffBaseCA
{
    [Reference<SkillFactory>("原技能")] public FactoryOrder originalCardID = new();
    [Property("手牌")] public bool bHand;
    [Property("牌库")] public bool bLibrary;
    [Property("墓地")] public bool bGraveyard;
    [Property("队长卡")] public bool isChangeLeaderCard;
    [Property("替换队长技条件")] public bool isChangeLeaderCardCondition;
    [Property("驱散所有buff")] public bool isDispelAll;

    internal void Exchange(CardSystem cards, int skillId, bool isByOrigin, bool isChangeOrigin)
    {
        if (skillId < 1)
            return;
        void Pile(Enum_Cards.CardPositionType pile, bool isIncluded)
        {
            if (isIncluded)
                cards.ExchangeCard(
                    originalCardID.id, skillId, pile, isDispelAll, isByOrigin || pile == Enum_Cards.CardPositionType.LeaderCard, isChangeOrigin, isChangeLeaderCardCondition);
        }
        Pile(Enum_Cards.CardPositionType.Hand, bHand);
        Pile(Enum_Cards.CardPositionType.Deck, bLibrary);
        Pile(Enum_Cards.CardPositionType.Grave, bGraveyard);
        Pile(Enum_Cards.CardPositionType.LeaderCard, isChangeLeaderCard);
    }
}
