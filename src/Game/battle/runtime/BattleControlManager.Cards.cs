public partial class BattleControlManager
{
    /// <summary>Asks the battle's screen to let the player choose one of so many cards of the deck.</summary>
    public bool isOpenCardChoosePanel;
    public int chooseCardPanelCardNum;

    /// <summary>Asks the battle's screen to let the player choose one of so many cards that a buff has found.</summary>
    public bool isOpenCardFoundPanel;
    public int foundCardPanelCardNum;
    public int curFoundCardBuffId;

    /// <summary>How often each card may still be found.</summary>
    public Dictionary<int, int> curCardFountLimit = null!;

    /// <summary>How often each card was found, by the buff that found it.</summary>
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

    /// <summary>The player takes one of the found cards, by its place among them.</summary>
    internal void ChooseFoundCard(int place) => Steps.Between(() =>
    {
        _replayManager.AddNote(Replay.NoteKind.FoundCard, place);
        TakeFoundCard(place);
    });

    /// <summary>How often a card was found: by one buff, or by all together.</summary>
    public int GetFoundCardNum(int cardId, int curFoundCardBuffId)
    {
        if (!foundCardDic.TryGetValue(cardId, out var counts))
            return 0;
        return curFoundCardBuffId > 0 && counts.TryGetValue(curFoundCardBuffId, out var count) ? count : counts.Values.Sum();
    }

    /// <summary>Shows on the player's screen what happened to a card. It works with a copy, since the card may change before its turn comes.</summary>
    public void AddCardViewOperation(
        int teamNO, BattleOperationFactory.CardViewAction iAction, CardProperty? iCardProperty, int iCardIndex, int iHandCardUniqueId, int shuffleNum, int buffId, BuffBase? buff)
    {
        if (teamNO != _replayManager.playerTeamNO || _uiManager?.battleUI is not { } screen)
            return;
        var operation = (BattleOperationCardView)Partner.Factory<BattleOperationFactory>().Produce((int)BattleOperationFactory.productType.CardViewOperation)!;
        var copy = iCardProperty is null ? null : Partner.Factory<CardFactory>().CloneCardProperty(iCardProperty);
        operation.SetOperation(iAction, copy, iCardIndex, iHandCardUniqueId, shuffleNum, buffId, buff);
        screen.AddCardViewOperation(operation);
    }

    private void TakeFoundCard(int place)
    {
        if (currentPlayerTeamData?.cardSystem is not { } cards || CardSystem.NodeAt(cards.cardFoundList, place)?.item is not { card: { } card } found)
            return;
        AddFoundCardNum(card.ca.id);
        cards.DealNewCard(Partner.Factory<CardFactory>().CloneCardProperty(found)!, Enum_Cards.CardPositionType.Hand, true);
    }

    private void GetTeamCard(int teamNO)
    {
        if (_replayManager.isReplay)
            return;
        var hasCards = GetTeamData(teamNO)?.cardSystem.teamCardLink.count > 0;
        isOpenCardChoosePanel |= hasCards;
        Pause(hasCards);
    }
}
