public partial class BattleUI
{
    private const int _uiStartInDurationFrame = 60;
    private const float ShakeSize = 50;

    /// <summary>Steps that the screen's parts need to take their new places after the window has changed its shape.</summary>
    private const int StepsToFollow = 3;

    private BuffCountMain _buffCountMain = null!;
    private DamageCount _damageCount = null!;
    private TimerAndWave _timerAndWave = null!;
    private Enum_UI.BattleUIStatus _status;
    private int _uiStartInIndex = _uiStartInDurationFrame;
    private (int, int) _windowSize;
    private int _stepsToFollow;

    /// <summary>Between two fights no card can be played.</summary>
    private bool _isCardLocked;

    public void ChangeStatus(Enum_UI.BattleUIStatus status) => _status = status;

    /// <summary>One step; runs during pauses as well.</summary>
    public void Update()
    {
        using var shown = new ShownScope(true);
        OpenAskedPanels();
        HearOfFights();
        DropBannedCards();
        if (!_replayManager.isReplay)
            UpdateUseCard();
        UpdateStatus();
        FollowWindow();
        if (Input.ButtonPressed())
            _eventManager.Broadcast(Enum_Event.GuildanceCondition_MouseDown);
        _buffCountMain.Update();
        _damageCount.Update();
        cutInController!.Update();
        UpdateCardViewOperation();
        if (_currentPlayerTeamData is { } team)
            ShowTeam(team);
        _timerAndWave.SetTime(_battleControlManager.GetBattleFrame());
        _timerAndWave.SetWave(_levelManager.currentEnemyWave);
        ExcuteSound();
        Shake();
    }

    public void FightStart()
    {
        _isCardLocked = false;
        if (_currentPressCard is not null)
            _battleControlManager.SetBulletTimeActive(true);
    }

    public void FightEnd()
    {
        _arrowUnit.SetActive(false);
        _isCardLocked = true;
        SetCostUseSign(false, 0);
        CardAppear(_currentPressCard);
        HideAtkArea();
    }

    private void ShowTeam(TeamData team)
    {
        _deck.SetCardNum(team.cardSystem.GetDeckCardNum());
        ShowGraveCardNum(team.cardSystem.GetGraveCardNum());
        SetDrawCardCDPercent(team.cardSystem.GetAutoDrawCardPercent());
        SetBtnRefreshCD(_battleControlManager.GetDiscardCardPercent(_replayManager.playerTeamNO));
        RefreshCardView();
        HandCardPositionHandler();
        HandleCardCooldown(team.Cost_SN);
        RefreshCostView();
        RefreshMaxCost();
    }

    // Opens the panels that the battle asks for. Replays don't need them: their records have the player's choice.
    private void OpenAskedPanels()
    {
        if (_battleControlManager.isOpenCardChoosePanel)
        {
            _battleControlManager.isOpenCardChoosePanel = false;
            Offer(Cards?.deck, _battleControlManager.chooseCardPanelCardNum, false);
        }
        if (_battleControlManager.isOpenCardFoundPanel)
        {
            _battleControlManager.isOpenCardFoundPanel = false;
            Offer(Cards?.cardFoundList, _battleControlManager.foundCardPanelCardNum, true);
        }
    }

    private void Offer(LinkHead<CardProperty>? cards, int count, bool isFoundCard)
    {
        if (_replayManager.isReplay || cards is null)
            return;
        _panelChooseCard.isFoundCard = isFoundCard;
        _panelChooseCard.ShowCards(cards, count);
    }

    private void HearOfFights()
    {
        if (_battleControlManager.isFightJustStart)
            FightStart();
        if (_battleControlManager.isFightJustEnd)
            FightEnd();
        _battleControlManager.isFightJustStart = _battleControlManager.isFightJustEnd = false;
    }

    private void DropBannedCards()
    {
        if (_currentPressCard is not null && IsBanCardView(_currentPressCard))
        {
            _battleControlManager.SetBulletTimeActive(false);
            _cardDragEffect?.SetActive(false);
            _arrowUnit.SetActive(false);
            SetCostUseSign(false, 0);
            SetCardPress(null);
        }
        if (_currentChosenCard is not null && IsBanCardView(_currentChosenCard))
            SetCardChosen(null, false);
    }

    private void UpdateStatus()
    {
        if (_status == Enum_UI.BattleUIStatus.Invisible)
            _status = Enum_UI.BattleUIStatus.StartTween;
        else if (_status == Enum_UI.BattleUIStatus.StartTween && --_uiStartInIndex < 0)
            _status = Enum_UI.BattleUIStatus.Ready;
    }

    private void FollowWindow()
    {
        if (_windowSize != (Screen.Width, Screen.Height))
            (_windowSize, _stepsToFollow) = ((Screen.Width, Screen.Height), StepsToFollow);
        else if (_stepsToFollow > 0 && --_stepsToFollow == 0)
        {
            PlaceDeck();
            _showHoleAgain?.Invoke();
            _showDragAgain?.Invoke();
        }
    }

    private void Shake()
    {
        if (_battleControlManager.currentState == BattleControlManager.State.Fight)
            main.LocalPosition = new(_battleUIPosition.x + ShakeOf("x"), _battleUIPosition.y + ShakeOf("y"), 0);
    }

    private float ShakeOf(string axis) => _shakeManager.IsUIShake(axis) ? (float)_shakeManager.GetShake(axis, true) * ShakeSize : 0;
}
