using System.Text;
using ViewAction = BattleOperationFactory.CardViewAction;
using ViewState = Enum_Cards.CardViewState;

// Operations for buffs, lessons and screens.
public partial class CardSystem
{
    // Card objects are pooled, so a plain reference could later refer to another card.
    private readonly List<Held<CardProperty>> _lessonOrderCards = [];

    /// <summary>Changes a card of one skill into that of another. True if it did.</summary>
    public bool ExchangeCard(
        CardProperty? cardProperty, int targetSkillId, int newSkillId, bool isDispelAll, bool isAddChangeEffect, bool isCheckOriginSkillId, bool isChangeOriginSkill)
    {
        if (cardProperty?.card is not { skillCA: { } skill } card || skill.id == newSkillId)
            return false;
        if ((isCheckOriginSkillId ? cardProperty.originalSkillID : skill.id) != targetSkillId)
            return false;
        cardProperty.ChangeCard(newSkillId, card.owner, isDispelAll, isChangeOriginSkill);
        return true;
    }

    /// <summary>Changes all cards of one skill in a pile into those of another.</summary>
    public void ExchangeCard(
        int targetSkillId, int newSkillId, Enum_Cards.CardPositionType type, bool isDispelAll, bool isCheckOriginSkillId, bool isChangeOriginSkill, bool isChangeLeaderCardCondition)
    {
        if (type == Enum_Cards.CardPositionType.LeaderCard)
        {
            if (ExchangeCard(leaderCard, targetSkillId, newSkillId, isDispelAll, false, isCheckOriginSkillId, isChangeOriginSkill) && isChangeLeaderCardCondition)
                SetLeaderCardCondition(Skills.GetCA<SkillActiveCA>(newSkillId)!);
            return;
        }
        var pile = type switch
        {
            Enum_Cards.CardPositionType.Deck => deck,
            Enum_Cards.CardPositionType.Hand => hand,
            Enum_Cards.CardPositionType.Grave => graveyard,
            _ => null,
        };
        if (pile is not null)
            foreach (var card in CardsOf(pile))
                ExchangeCard(card, targetSkillId, newSkillId, isDispelAll, false, isCheckOriginSkillId, isChangeOriginSkill);
    }

    /// <summary>Overwrites the cards of the deck, from the top.</summary>
    public void ChangeDeckCardRank(List<OrderChangeCardRankFVO> list)
    {
        var place = deck.first;
        foreach (var row in list)
        {
            if (Partner.Manager<UnitManager>().GetSpecifiedUnit(row.unitID.id) is not { } unit || row.skillID.GetCA<SkillActiveCA>() is not { } skill
                || Cards.ProduceCard(skill, unit) is not { } card)
                continue;
            var held = place?.item;
            if (held is null)
            {
                held = Cards.ProduceCardProperty(card);
                held.state = ViewState.InDeck;
                deck.AddLast(GetCardNode(held));
            }
            else
                held.SetCard(card);
            held.originalSkillID = skill.id;
            held.property.SetAttributeBase(SafeMath.IntToSafeNumber(row.skillLv), "SkillLv", "Number");
            place = place?.next;
        }
    }

    /// <summary>Moves cards to the top of the deck, the first of the list on top.</summary>
    public void ChangeDeckCardRank(List<OrderChangeDeckCardFVO> list)
    {
        for (var index = list.Count - 1; index >= 0; index--)
        {
            var node = deck.last;
            while (node is not null && node.item!.card?.ca.id != list[index].card.id)
                node = node.pre;
            if (node is null)
                continue;
            node.Detach();
            deck.AddFirst(node);
        }
    }

    /// <summary>Moves the next card of a record to the top of the deck.</summary>
    public void TopDeckCard(int cardId, int appearEffectID)
    {
        var node = deck.first;
        while (node is not null && node.item!.card?.ca.id != cardId)
            node = node.next;
        if (node is null || node == deck.first)
            return;
        node.Detach();
        node.item!.appearEffectID = appearEffectID;
        deck.AddFirst(node);
    }

    /// <summary>Puts a card on top of the graveyard, or at its bottom.</summary>
    public void TopGraveCard(LinkNode<CardProperty> node, bool isTop)
    {
        if (NodeOf(graveyard, node.item!) is { } linked)
            linked.Detach();
        if (isTop)
            graveyard.AddFirst(node);
        else
            graveyard.AddLast(node);
    }

    /// <summary>Moves a card from the graveyard into the hand, or into the deck if requested or the hand is full.</summary>
    public void SearchGraveCard(LinkNode<CardProperty> node, ViewState state, bool isTop)
    {
        if (state is not (ViewState.SearchFromGrave or ViewState.SearchFromGraveToDeck))
            return;
        var card = node.item!;
        ExchangeLasting(card);
        if (state == ViewState.SearchFromGrave && IsHandCardNotFull(false))
        {
            ToHand(node, ViewAction.GraveSearchToHand, true, false, isTop);
            return;
        }
        card.state = ViewState.InDeck;
        Show(ViewAction.GraveSearchToDeck, card);
        if (isTop)
            deck.AddFirst(node);
        else
            deck.AddLast(node);
    }

    /// <summary>Whether two records count as the same card.</summary>
    public static bool IsSameCard(int cardIdA, int cardIdB)
    {
        if (cardIdA == cardIdB)
            return true;
        if (cardIdA < 1 || cardIdB < 1)
            return false;
        var cards = Partner.Factory<CardFactory>();
        var group = cards.GetCA<CardCA>(cardIdA)!.sameCardGroupId.id;
        return group > 0 && group == cards.GetCA<CardCA>(cardIdB)!.sameCardGroupId.id;
    }

    /// <summary>The cards in the deck as JSON, with equal ones grouped.</summary>
    public string GetDeck() => Report(deck);

    /// <summary>The cards in the graveyard as JSON, with equal ones grouped.</summary>
    public string GetGraveYard() => Report(graveyard);

    /// <summary>Gives the player certain cards for a lesson.</summary>
    public void GuildanceDrawCard(List<OrderDrawCardFVO> list, Unit owner)
    {
        InHandStart();
        foreach (var row in list)
            if (row.skill.GetCA<SkillActiveCA>() is { } skill && Cards.ProduceCard(skill, owner) is { } card)
            {
                var held = Cards.ProduceCardProperty(card);
                _lessonOrderCards.Add(new(held));
                DealNewCard(held, Enum_Cards.CardPositionType.Hand, true);
            }
        InHandOver();
    }

    /// <summary>Removes the cards that the lesson gave.</summary>
    public void GuildanceBanishedCard()
    {
        foreach (var given in _lessonOrderCards)
            if (given.Product is { card: { } card } held)
                card.Banished(held.state == ViewState.InHand);
        _lessonOrderCards.Clear();
    }

    private static string Report(LinkHead<CardProperty> pile)
    {
        var rows = new OrderedDictionary<CardData, int>();
        for (var node = pile.first; node is not null; node = node.next)
        {
            var (held, card) = (node.item!, node.item!.card!);
            var row = new CardData(card.ca.id, card.skillCA?.id ?? -1, card.owner?.ca.id ?? -1, held.GetCardLv(), card.isLeaderCard);
            rows[row] = rows.TryGetValue(row, out var count) ? count + 1 : 1;
        }
        var text = new StringBuilder("[");
        foreach (var (row, count) in rows)
            text.Append(text.Length > 1 ? "," : "").Append(row.ToJson(count));
        return text.Append(']').ToString();
    }

    /// <summary>A row of the JSON text. Equal cards share one.</summary>
    private readonly record struct CardData(int cardId, int skillId, int roleId, int skillLv, bool isLeaderCard)
    {
        public string ToJson(int count) =>
            $"{{\"cardId\":{cardId},\"skillId\":{skillId},\"roleId\":{roleId},\"skillLv\":{skillLv},\"isLeaderCard\":{(isLeaderCard ? "true" : "false")},\"num\":{count}}}";
    }
}
