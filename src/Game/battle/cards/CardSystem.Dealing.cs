using ViewAction = BattleOperationFactory.CardViewAction;
using ViewState = Enum_Cards.CardViewState;

public partial class CardSystem
{
    public void DealCard(bool isSkill)
    {
        if (deck.RemoveFirst(false) is { } node)
            DealCard(node, ViewState.Draw, isSkill, false);
    }

    /// <summary>Moves a card that is in no pile to its destination, or to a fallback when that is full. True if it entered the hand.</summary>
    public bool DealCard(LinkNode<CardProperty> node, ViewState state, bool isSkill, bool isOverHandCard)
    {
        var card = node.item!;
        ExchangeLasting(card);
        switch (state)
        {
            case ViewState.SearchFromDeck when IsHandCardNotFull(isOverHandCard):
                return ToHand(node, ViewAction.DeckSearchToHand, isSkill, true);
            case ViewState.SearchFromGrave when IsHandCardNotFull(isOverHandCard):
                return ToHand(node, ViewAction.GraveSearchToHand, isSkill, false);
            case ViewState.Draw when IsHandCardNotFull(isOverHandCard):
                return ToHand(node, ViewAction.DeckDrawToHand, isSkill, true);
            case ViewState.CreateToHand when !IsCardFull() && IsHandCardNotFull(isOverHandCard):
                return ToHand(node, ViewAction.CreateToHand, isSkill, false);
            case ViewState.ChooseCardToHand:
                return ToHand(node, null, isSkill, false);
            case ViewState.SearchFromDeck:
                return DealCard(node, ViewState.SearchFromDeckToGrave, isSkill, false);
            case ViewState.SearchFromGrave:
                return DealCard(node, ViewState.SearchFromGraveToDeck, isSkill, false);
            case ViewState.Draw:
                return DealCard(node, ViewState.DrawToGrave, isSkill, false);
            case ViewState.CreateToDeck or ViewState.CreateToGrave or ViewState.CreateToDeckBottom or ViewState.CreateToDeckTop when !IsCardFull() && !card.card!.isDestroyOutHand:
                Create(node, state);
                return false;
            case ViewState.CreateToHand or ViewState.CreateToDeck or ViewState.CreateToGrave or ViewState.CreateToDeckBottom or ViewState.CreateToDeckTop:
                return DealCard(node, ViewState.CreateToDestroy, isSkill, false);
            case ViewState.CreateToDestroy:
                Show(ViewAction.CreateToDestroy, card, hand.count - 1);
                card.card!.CreateToDestroy();
                CardNodeIntoMemoryPool(node);
                return false;
            case ViewState.DrawToGrave:
                return ToGrave(node, ViewAction.DeckDrawToGrave);
            case ViewState.SearchFromDeckToGrave:
                return ToGrave(node, ViewAction.DeckSearchToGrave);
            case ViewState.ChooseCardToGrave:
                return ToGrave(node, ViewAction.ChooseCardDeckToGrave);
            case ViewState.SearchFromGraveToDeck:
                card.state = ViewState.InDeck;
                Show(ViewAction.GraveSearchToDeck, card);
                IntoDeck(node);
                return false;
            case ViewState.TeamCardToDeck:
                IntoDeck(node);
                return false;
            default:
                return false;
        }
    }

    /// <summary>Puts a new card into its pile.</summary>
    public void DealNewCard(CardProperty cardProperty, Enum_Cards.CardPositionType cardType, bool isSkill)
    {
        cardProperty.state = ViewState.OutHand;
        ViewState? place = cardType switch
        {
            Enum_Cards.CardPositionType.Deck => ViewState.CreateToDeck,
            Enum_Cards.CardPositionType.Hand => ViewState.CreateToHand,
            Enum_Cards.CardPositionType.Grave => ViewState.CreateToGrave,
            Enum_Cards.CardPositionType.DeckBottom => ViewState.CreateToDeckBottom,
            Enum_Cards.CardPositionType.DeckTop => ViewState.CreateToDeckTop,
            _ => null,
        };
        if (place is { } state)
            DealCard(GetCardNode(cardProperty), state, isSkill, false);
        // The card is recycled if it exceeded the limit.
        if (cardProperty.isRecycled)
            return;
        Events.Broadcast(Enum_Event.CombineCard_CopyCard, cardProperty);
        Events.Broadcast(Enum_Event.GuildanceCondition_CreateCard, cardProperty);
    }

    /// <summary>Removes a used card from the hand.</summary>
    public void AfterUseHandCard(CardProperty property, bool isDestroy) =>
        Leave(hand, property, isDestroy ? null : graveyard, isDestroy ? ViewState.Destroy : ViewState.InGrave);

    /// <summary>Moves a card from the hand back onto the deck.</summary>
    public void HandToDeck(CardProperty property, bool isDestroy) =>
        Leave(hand, property, isDestroy ? null : deck, isDestroy ? ViewState.Destroy : ViewState.InDeck);

    /// <summary>Removes a used card from the deck.</summary>
    public void AfterUseDeckCard(CardProperty property, bool isDestroy) =>
        Leave(deck, property, isDestroy ? null : graveyard, isDestroy ? ViewState.Destroy : ViewState.WaitToGrave);

    /// <summary>Removes a card from its pile.</summary>
    public void AfterBanished(CardProperty property)
    {
        var pile = property.state switch
        {
            ViewState.InHand => hand,
            ViewState.InGrave or ViewState.WaitToGrave => graveyard,
            ViewState.InDeck => deck,
            _ => null,
        };
        if (pile is not null)
            Leave(pile, property, null, ViewState.Destroy);
    }

    public void DiscardAllHandCards(bool isToGraveyard, bool isDiscardButton, bool isSkill, BuffBase? buff)
    {
        var statistics = isDiscardButton ? _teamData.battleData : null;
        foreach (var card in CardsOf(hand))
        {
            // An earlier discard may have moved this card.
            if (card.state != ViewState.InHand || card.card is not { } own)
                continue;
            own.Discard(isToGraveyard, isSkill, statistics is not null, buff);
            statistics?.RecordSkillInfo(own, SkillFlow.card_abandon, 1, false);
        }
    }

    public void AddTeamCard(CardProperty card) => teamCardLink.AddLast(card, card.RecycleHook);

    /// <summary>Removes a team card from its list; null if the index is out of range.</summary>
    public CardProperty? RemoveTeamCard(int cardIndex)
    {
        var card = NodeAt(teamCardLink, cardIndex)?.item;
        if (card is not null)
            RemoveTeamCard(card);
        return card;
    }

    public void RemoveTeamCard(CardProperty card) => NodeOf(teamCardLink, card)?.Drop();

    public void ChoseTeamCard(int cardIndex)
    {
        if (RemoveTeamCard(cardIndex) is not { } card)
            return;
        DealCard(GetCardNode(card), ViewState.TeamCardToDeck, true, false);
        Show(ViewAction.TeamCardToDeck, card, cardIndex);
    }

    /// <summary>Moves the deck card that the player has chosen into the hand, or to the graveyard if the hand is full.</summary>
    public void ChoseDeckCard(int cardIndex)
    {
        if (NodeAt(deck, cardIndex) is not { item: { } card } node)
            return;
        node.Detach();
        card.GetCardUniqueId();
        if (!IsHandCardNotFull(false))
        {
            DealCard(node, ViewState.ChooseCardToGrave, true, false);
            return;
        }
        ExchangeLasting(card);
        // Shown before it enters the hand, which it may leave at once.
        ToHand(node, ViewAction.ChooseCardDeckToHand, true, false, shownIndex: cardIndex);
    }

    /// <summary>Removes a unit's team cards, and disables the leader's card if it is the unit's. Cards in the piles are kept.</summary>
    public void RemoveCardsByOwner(Unit unit)
    {
        for (var node = teamCardLink.first; node is not null;)
        {
            var next = node.next;
            if (node.item!.card?.owner == unit)
                node.DropAndRecycle();
            node = next;
        }
        if (leaderCard?.card is not { } leader || leader.owner != unit)
            return;
        SetLeaderCardEnable(false);
        ClearLeaderCardCondition();
    }

    internal static LinkNode<CardProperty>? NodeAt(LinkHead<CardProperty> pile, int index)
    {
        var node = index < 0 ? null : pile.first;
        for (; node is not null && index > 0; index--)
            node = node.next;
        return node;
    }

    // A copy for loops that may change the pile.
    private static List<CardProperty> CardsOf(LinkHead<CardProperty> pile)
    {
        var cards = new List<CardProperty>(pile.count);
        for (var node = pile.first; node is not null; node = node.next)
            cards.Add(node.item!);
        return cards;
    }

    // A buff of the owner may replace the card temporarily. Only the newest such buff applies.
    private void ExchangeLasting(CardProperty card)
    {
        for (var node = card.card?.owner?.buffSystem.GetSpecialLink("ExchangeCard")?.last; node is not null; node = node.pre)
        {
            if (node.item is not BuffChangeCardLasting { IsEnd: false } buff || buff.ca.originalCardID.id != card.originalSkillID)
                continue;
            if (buff.ca.destinationCardID.GetCA<SkillActiveCA>() is not { } skill || Cards.ProduceCard(skill, card.card!.owner) is not { } next)
                return;
            next.isLeaderCard = card.card!.isLeaderCard;
            card.SetCard(next);
            return;
        }
    }

    private void Create(LinkNode<CardProperty> node, ViewState state)
    {
        var card = node.item!;
        if (state == ViewState.CreateToGrave)
        {
            ToGrave(node, ViewAction.CreateToGrave);
            return;
        }
        card.state = ViewState.InDeck;
        if (state == ViewState.CreateToDeck)
            IntoDeck(node);
        else if (state == ViewState.CreateToDeckTop)
            deck.AddFirst(node);
        else
            deck.AddLast(node);
        Show(ViewAction.CreateToDeck, card);
    }

    // At a random position, but never at the bottom.
    private void IntoDeck(LinkNode<CardProperty> node)
    {
        node.item!.state = ViewState.InDeck;
        deck.AddByIndex(node, SafeMath.SafeNumberToInt(SafeMath.RandomSN() * deck.count));
    }

    private bool ToGrave(LinkNode<CardProperty> node, ViewAction action)
    {
        node.item!.state = ViewState.InGrave;
        Show(action, node.item);
        graveyard.AddFirst(node);
        return false;
    }

    private bool ToHand(LinkNode<CardProperty> node, ViewAction? action, bool isSkill, bool isFromDeck, bool isFirst = false, int? shownIndex = null)
    {
        var card = node.item!;
        if (isFirst)
            hand.AddFirst(node);
        else
            hand.AddLast(node);
        card.GetCardUniqueId();
        card.state = ViewState.InHand;
        HandleHandIndexLogical();
        if (action is { } shown)
            Show(shown, card, shownIndex ?? card.handIndexLogical, card.cardUniqueId);
        InHand(card, isSkill, isFromDeck);
        return true;
    }
}
