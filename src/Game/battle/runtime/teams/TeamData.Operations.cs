public partial class TeamData
{
    private readonly Queue<BattleOperation> _operationQueue = new(50);
    private int _discardCardsIntervalIndex;
    private bool _isDiscardReady;
    private bool _isDiscardConfirmed;

    internal bool HasOperations => _operationQueue.Count > 0;

    /// <summary>What the cards that are still to be played will cost: during a pause, several can be queued.</summary>
    internal long QueuedCost_SN
    {
        get
        {
            var sum = 0L;
            foreach (var operation in _operationQueue)
                if (operation.handCardUniqueId >= 0)
                    sum += cardSystem.GetCardPropertyByCardUniqueId(operation.handCardUniqueId)?.GetCostSN(true) ?? 0;
            return sum;
        }
    }

    /// <summary>Whether a card is still to be played: during a pause it stays where it was.</summary>
    internal bool IsQueued(CardProperty card)
    {
        foreach (var operation in _operationQueue)
            if (card.isLeaderCard ? operation.cardIndex == CardSystem.leaderCardLogicalIndex : operation.handCardUniqueId == card.cardUniqueId)
                return true;
        return false;
    }

    private int DiscardCooldown => SafeMath.SafeNumberToInt(property.GetValueSN("DiscardBtnCooldown"));

    // Only the local player can be asked, and not in a battle between two players, which would block the other one.
    private bool AsksBeforeDiscard =>
        _teamNO == Replays.playerTeamNO && !Replays.isReplay && Levels.currentLevel is not ArenaLevel && !Battle.forceHideDiscardTip;

    /// <summary>Queues an operation for the next frame. In a battle between two players the relay sends it to both.</summary>
    public void AddOperation(int cardIndex, long targetX_SN, bool isRefreshCard, int getTeamCardIndex)
    {
        if (Levels.currentLevel is ArenaLevel)
            Partner.Manager<LockStepManager>().Send(Battle.GetBattleFrame(), _teamNO, isRefreshCard, getTeamCardIndex, cardIndex, targetX_SN);
        else
        {
            // During a pause the hand can change before the operation's turn, so the card itself is noted.
            var card = cardIndex is >= 0 and not CardSystem.leaderCardLogicalIndex ? cardSystem.GetCardPropertyByHandIndex(cardIndex) : null;
            QueueOperation(cardIndex, targetX_SN, isRefreshCard, getTeamCardIndex, card?.cardUniqueId ?? -1);
        }
    }

    public void ExcuteOperation(int cardIndex, long targetX_SN, bool isRefreshCard, int getTeamCardIndex)
    {
        if (cardIndex >= 0)
            UseCard(cardIndex, null, targetX_SN, 0);
        if (isRefreshCard)
            DiscardAllCards();
        if (getTeamCardIndex >= 0)
            ChoseTeamCard(getTeamCardIndex);
    }

    public void ChoseTeamCard(int cardIndex)
    {
        Replays.AddOperationLogGetTeamCard(Battle.GetBattleFrame(), cardIndex, _teamNO);
        cardSystem.ChoseDeckCard(cardIndex);
        Battle.NextOffer();
    }

    /// <summary>Handles the discard button: it has a cooldown, and may ask for confirmation first.</summary>
    public void DiscardAllCards()
    {
        if (_discardCardsIntervalIndex < DiscardCooldown)
            return;
        if (_isDiscardConfirmed || !AsksBeforeDiscard || Partner.ManagerOrNone<LuaManager>() is not { OpenDiscardTip: { } ask } lua
            || Preferences.GetInt(lua.GetPid?.Invoke() + "DiscardState") == 1)
            BtnDiscardClickCallBack();
        else
            ask(null, "80600068", "80600067", ConfirmDiscard, null!, false, false);
    }

    /// <summary>Discards the whole hand and draws a new one.</summary>
    public void BtnDiscardClickCallBack()
    {
        _isDiscardConfirmed = false;
        Replays.AddOperationLogRefreshCards(Battle.GetBattleFrame(), _teamNO);
        cardSystem.DiscardAllHandCards(true, true, false, null);
        cardSystem.DrawCardAfterDiscardBtnClick();
        _discardCardsIntervalIndex = 0;
        Events.Broadcast(Enum_Event.PressDiscardCardBtn);
        battleData?.RecordBattleFlow(BattleFlow.card_abandon_times, 1, false);
    }

    /// <summary>The remaining share of the discard button's cooldown, from 1 to 0.</summary>
    public float GetDiscardCardPercent() => DiscardCooldown > 0 ? 1 - (float)_discardCardsIntervalIndex / DiscardCooldown : 0;

    /// <summary>Sets the remaining cooldown of the discard button in frames.</summary>
    public void SetDiscardCardsIntervalIndex(int frame) => _discardCardsIntervalIndex = DiscardCooldown - frame;

    public void AddDiscardInterval(int frame) => _discardCardsIntervalIndex = Math.Clamp(_discardCardsIntervalIndex + frame, 0, DiscardCooldown);

    public void BeFullOfDiscardInterval() => _discardCardsIntervalIndex = DiscardCooldown;

    internal void QueueOperation(int cardIndex, long targetX_SN, bool isRefreshCard, int getTeamCardIndex, int handCardUniqueId = -1)
    {
        var operation = (BattleOperation)Operations.Produce((int)BattleOperationFactory.productType.BattleOperation)!;
        operation.battleFrame = Battle.GetBattleFrame();
        operation.cardIndex = cardIndex;
        operation.handCardUniqueId = handCardUniqueId;
        operation.cardTargetXSN = targetX_SN;
        operation.isRefreshCard = isRefreshCard;
        operation.getTeamCardIndex = getTeamCardIndex;
        operation.teamNO = _teamNO;
        _operationQueue.Enqueue(operation);
    }

    // Queued, since the callback runs between two frames, but a replay can only repeat operations within one.
    private void ConfirmDiscard()
    {
        _isDiscardConfirmed = true;
        QueueOperation(-1, 0, true, -1);
    }

    private bool HasChoice(int battleFrame)
    {
        foreach (var operation in _operationQueue)
            if (operation.getTeamCardIndex >= 0 && operation.battleFrame <= battleFrame)
                return true;
        return false;
    }

    // Operations that are queued meanwhile wait for the next frame.
    private void RunOperations(int battleFrame)
    {
        for (var left = _operationQueue.Count; left > 0 && _operationQueue.Peek().battleFrame <= battleFrame; left--)
        {
            var operation = _operationQueue.Dequeue();
            var cardIndex = operation.handCardUniqueId < 0 ? operation.cardIndex : cardSystem.GetHandCardIndexByHandCardUniqueId(operation.handCardUniqueId);
            ExcuteOperation(cardIndex, operation.cardTargetXSN, operation.isRefreshCard, operation.getTeamCardIndex);
            operation.Recycle();
        }
    }

    // Buffs listen to this event, so it can't be raised by the button, which headless battles don't have.
    private void TellDiscardReady()
    {
        var wasReady = _isDiscardReady;
        _isDiscardReady = _discardCardsIntervalIndex >= DiscardCooldown;
        if (_isDiscardReady && !wasReady && team == Enum_Unit.Side.Team1)
            Events.Broadcast(Enum_Event.OnDiscardCardActive);
    }
}
