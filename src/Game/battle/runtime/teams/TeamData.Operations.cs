public partial class TeamData
{
    private readonly Queue<BattleOperation> _operationQueue = new(50);
    private int _discardCardsInterverlIndex;
    private bool _isDiscardReady;
    private bool _isDiscardConfirmed;

    internal bool HasOperations => _operationQueue.Count > 0;

    private int DiscardCooldown => SafeMath.SafeNumberToInt(property.GetValueSN("DiscardBtnCooldown"));

    // Only the local player can be asked, and not in a battle between two players, where the other one would have to wait.
    private bool AsksBeforeDiscard =>
        _teamNO == _replayManager.playerTeamNO && !_replayManager.isReplay && _levelManager.currentLevel is not ArenaLevel && !_battleControlManager.forceHideDiscardTip;

    /// <summary>Queues an operation for the next frame. In a battle between two players it goes through the relay, so that both carry it out.</summary>
    public void AddOperation(int cardIndex, long targetX_SN, bool isRefreshCard, int getTeamCardIndex)
    {
        if (_levelManager.currentLevel is ArenaLevel)
            Partner.Manager<LockStepManager>().Send(_battleControlManager.GetBattleFrame(), _teamNO, isRefreshCard, getTeamCardIndex, cardIndex, targetX_SN);
        else
            QueueOperation(cardIndex, targetX_SN, isRefreshCard, getTeamCardIndex);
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
        _replayManager.AddOperationLogGetTeamCard(_battleControlManager.GetBattleFrame(), cardIndex, _teamNO);
        cardSystem.ChoseDeckCard(cardIndex);
    }

    /// <summary>Handles the discard button: it has a cooldown, and may ask for confirmation first.</summary>
    public void DiscardAllCards()
    {
        if (_discardCardsInterverlIndex < DiscardCooldown)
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
        _replayManager.AddOperationLogRefreshCards(_battleControlManager.GetBattleFrame(), _teamNO);
        cardSystem.DiscardAllHandCards(true, true, false, null);
        cardSystem.DrawCardAfterDiscardBtnClick();
        _discardCardsInterverlIndex = 0;
        _eventManager.Broadcast(Enum_Event.PressDiscardCardBtn);
        battleData?.RecordBattleFlow(BattleFlow.card_abandon_times, 1, false);
    }

    /// <summary>The share of the discard button's cooldown that is left, from 1 to 0.</summary>
    public float GetDiscardCardPercent() => DiscardCooldown > 0 ? 1 - (float)_discardCardsInterverlIndex / DiscardCooldown : 0;

    /// <summary>Leaves so many frames until the discard button is ready.</summary>
    public void SetDiscardCardsIntervalIndex(int frame) => _discardCardsInterverlIndex = DiscardCooldown - frame;

    public void AddDiscardInterval(int frame) => _discardCardsInterverlIndex = Math.Clamp(_discardCardsInterverlIndex + frame, 0, DiscardCooldown);

    public void BeFullOfDiscardInterval() => _discardCardsInterverlIndex = DiscardCooldown;

    internal void QueueOperation(int cardIndex, long targetX_SN, bool isRefreshCard, int getTeamCardIndex)
    {
        var operation = (BattleOperation)_battleOperationFactory.Produce((int)BattleOperationFactory.productType.BattleOperation)!;
        operation.battleFrame = _battleControlManager.GetBattleFrame();
        operation.cardIndex = cardIndex;
        operation.cardTargetXSN = targetX_SN;
        operation.isRefreshCard = isRefreshCard;
        operation.getTeamCardIndex = getTeamCardIndex;
        operation.teamNO = _teamNO;
        _operationQueue.Enqueue(operation);
    }

    // The answer comes between two frames, but a replay can only repeat operations within one.
    private void ConfirmDiscard()
    {
        _isDiscardConfirmed = true;
        QueueOperation(-1, 0, true, -1);
    }

    // Operations that are queued meanwhile wait for the next frame.
    private void ExcuteOperations(int battleFrame)
    {
        for (var left = _operationQueue.Count; left > 0 && _operationQueue.Peek().battleFrame <= battleFrame; left--)
        {
            var operation = _operationQueue.Dequeue();
            ExcuteOperation(operation.cardIndex, operation.cardTargetXSN, operation.isRefreshCard, operation.getTeamCardIndex);
            operation.Recycle();
        }
    }

    // Buffs wait for this event, so it can't come from the button, which some battles don't have.
    private void TellDiscardReady()
    {
        var wasReady = _isDiscardReady;
        _isDiscardReady = _discardCardsInterverlIndex >= DiscardCooldown;
        if (_isDiscardReady && !wasReady && team == Enum_Unit.Side.Team1)
            _eventManager.Broadcast(Enum_Event.OnDiscardCardActive);
    }
}
