public partial class BattleControlManager
{
    /// <summary>Requests the panel in which the player chooses one of the given number of cards from the deck.</summary>
    public bool isOpenCardChoosePanel;
    public int chooseCardPanelCardNum;

    /// <summary>Requests the panel in which the player chooses one of the given number of cards that a buff has found.</summary>
    public bool isOpenCardFoundPanel;
    public int foundCardPanelCardNum;
    public int curFoundCardBuffId;

    // A card that is played twice offers twice at once. The latest offer is shown first, and the others after its answer.
    private readonly Stack<Func<bool>> _offers = [];

    /// <summary>The remaining number of times that each card may be found.</summary>
    public Dictionary<int, int> curCardFountLimit = null!;

    /// <summary>The number of times that each card was found, by the id of the buff.</summary>
    public Dictionary<int, Dictionary<int, int>> foundCardDic = null!;

    public void UseCard(CardProperty cardProperty, int teamNO, Unit? target, long targetXSN, long targetZSN, bool isAutoUse, bool isCost, bool isHand) =>
        GetTeamData(teamNO)?.UseCard(cardProperty, target, targetXSN, targetZSN, isAutoUse, isCost, isHand);

    public void DrawCardToStartNum()
    {
        GetTeamData(1)?.cardSystem.DrawCardToStartNum();
        GetTeamData(2)?.cardSystem.DrawCardToStartNum();
    }

    public void DrawCardAfterBattle()
    {
        GetTeamData(1)?.cardSystem.DrawCardAfterBattle();
        GetTeamData(2)?.cardSystem.DrawCardAfterBattle();
    }

    public void OrderFullLeaderProgress() => GetTeamData(1)?.cardSystem.OrderFullLeaderProgress();

    public void ControlDrawCard(bool isBan)
    {
        if (GetTeamData(1) is { } team)
            team.cardSystem.isBanDrawCard = isBan;
    }

    public void SetDiscardTip(bool isForceShow) => forceHideDiscardTip = isForceShow;

    public bool GetForceDiscardTip() => forceHideDiscardTip;

    public string? SendGraveYardDataToLua() => currentPlayerTeamData?.cardSystem.GetGraveYard();

    public string? SendDeckDataToLua() => currentPlayerTeamData?.cardSystem.GetDeck();

    public void AfterChoseTeamCard() => Pause(false);

    public void AddFoundCardNum(int cardId)
    {
        var counts = foundCardDic.GetNewIfNo(cardId);
        counts[curFoundCardBuffId] = counts.GetValueOrDefault(curFoundCardBuffId) + 1;
    }

    /// <summary>Lets the player choose one of several new cards.</summary>
    internal void OfferCards(BuffFoundCardCA offer, Unit? finder)
    {
        var held = new Held<Unit>(finder);
        _offers.Push(() => FindCards(offer, held.Product));
        ShowOffer();
    }

    /// <summary>Lets the player choose one of the deck's first cards.</summary>
    internal void OfferDeck(int count)
    {
        _offers.Push(() =>
        {
            chooseCardPanelCardNum = count;
            return isOpenCardChoosePanel = count > 0 && currentPlayerTeamData?.cardSystem.deck.count > 0;
        });
        ShowOffer();
    }

    /// <summary>Shows the next offer once the player has answered one.</summary>
    internal void NextOffer()
    {
        _offers.TryPop(out _);
        ShowOffer();
    }

    /// <summary>Gives the player one of the found cards, by its index.</summary>
    internal void ChooseFoundCard(int place) => Steps.Between(() =>
    {
        Replays.AddNote(Replay.NoteKind.FoundCard, place);
        TakeFoundCard(place);
    });

    /// <summary>The number of times that a card was found: by one buff, or by all.</summary>
    public int GetFoundCardNum(int cardId, int curFoundCardBuffId)
    {
        if (!foundCardDic.TryGetValue(cardId, out var counts))
            return 0;
        return curFoundCardBuffId > 0 && counts.TryGetValue(curFoundCardBuffId, out var count) ? count : counts.Values.Sum();
    }

    /// <summary>Queues a change of a card for the player's screen. It stores a copy, since the card may change before it is shown.</summary>
    public void AddCardViewOperation(
        int teamNO, BattleOperationFactory.CardViewAction action, CardProperty? cardProperty, int cardIndex, int handCardUniqueId, int shuffleCount, int buffId, BuffBase? buff)
    {
        if (CBus.Instance.IsDestroying || teamNO != Replays.playerTeamNO || Screen is not { } screen)
            return;
        var operation = (BattleOperationCardView)Partner.Factory<BattleOperationFactory>().Produce((int)BattleOperationFactory.productType.CardViewOperation)!;
        var copy = cardProperty is null ? null : Partner.Factory<CardFactory>().CloneCardProperty(cardProperty);
        operation.SetOperation(action, copy, cardIndex, handCardUniqueId, shuffleCount, buffId, buff);
        screen.AddCardViewOperation(operation);
    }

    private void TakeFoundCard(int place)
    {
        if (currentPlayerTeamData?.cardSystem is not { } cards || CardSystem.NodeAt(cards.cardFoundList, place)?.item is not { card: { } card } found)
            return;
        AddFoundCardNum(card.ca.id);
        cards.DealNewCard(Partner.Factory<CardFactory>().CloneCardProperty(found)!, Enum_Cards.CardPositionType.Hand, true);
        NextOffer();
    }

    private void ShowOffer()
    {
        isOpenCardChoosePanel = isOpenCardFoundPanel = false;
        while (_offers.TryPeek(out var show) && !show())
            _offers.Pop();
    }

    // False if all cards of the offer have been found as often as they may be.
    private bool FindCards(BuffFoundCardCA offer, Unit? finder)
    {
        if (currentPlayerTeamData?.cardSystem is not { } cards)
            return false;
        cards.cardFoundList.Clear();
        curCardFountLimit.Clear();
        var factory = Partner.Factory<CardFactory>();
        foreach (var row in offer.skillList)
        {
            if (row.skillId.GetCA<SkillActiveCA>() is not { } skill || row.num > 0 && GetFoundCardNum(skill.cardID.id, offer.id) >= row.num
                || factory.ProduceCard(skill, finder) is not { } card)
                continue;
            if (row.num > 0)
                curCardFountLimit[skill.cardID.id] = row.num;
            var held = factory.ProduceCardProperty(card);
            cards.cardFoundList.AddLast(held, held.RecycleHook);
        }
        if (cards.cardFoundList.count == 0)
            return false;
        (isOpenCardFoundPanel, foundCardPanelCardNum, curFoundCardBuffId) = (true, cards.cardFoundList.count, offer.id);
        return true;
    }

    private void GetTeamCard(int teamNO)
    {
        if (Replays.isReplay)
            return;
        var hasCards = GetTeamData(teamNO)?.cardSystem.teamCardLink.count > 0;
        isOpenCardChoosePanel |= hasCards;
        Pause(hasCards);
    }
}
