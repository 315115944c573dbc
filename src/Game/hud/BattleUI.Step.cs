using Plume;

public partial class BattleUI
{
    private const int UiStartInDurationFrame = 60;
    private const float ShakeSize = 50;

    /// <summary>Steps that the screen's parts need to take their new places after the window has changed its shape.</summary>
    private const int StepsToFollow = 3;

    private BuffCountMain _buffCountMain = null!;
    private DamageCount _damageCount = null!;
    private TimerAndWave _timerAndWave = null!;
    private Enum_UI.BattleUIStatus _status;
    private int _uiStartInIndex = UiStartInDurationFrame;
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
        if (!Replays.isReplay)
            UpdateUseCard();
        WaitForAnotherTry();
        UpdateStatus();
        FollowWindow();
        if (PointerEvents.PressPlace is { } place && !IsMeantForAnother(place))
            Events.Broadcast(Enum_Event.GuildanceCondition_MouseDown);
        _buffCountMain.Update();
        _damageCount.Update();
        coreBuff!.Update();
        cutInController!.Update();
        cutInController.SetShown(!_panelChooseCard.IsShown);
        UpdateCardViewOperation();
        KeepFocusInHand();
        if (_currentPlayerTeamData is { } team)
            ShowTeam(team);
        _timerAndWave.SetTime(Battle.GetBattleFrame());
        _timerAndWave.SetWave(Levels.currentEnemyWave);
        ExcuteSound();
        Shake();
    }

    public void FightStart()
    {
        _isCardLocked = false;
        if (_currentPressCard is not null)
            Battle.SetBulletTimeActive(true);
    }

    public void FightEnd()
    {
        _arrowUnit.SetActive(false);
        _isCardLocked = true;
        SetCostUseSign(false, 0);
        CardAppear(_currentPressCard);
        HideAtkArea();
    }

    // A press on a panel, or on offered cards, doesn't turn the page of a lesson below them.
    private bool IsMeantForAnother(Vector2 place) =>
        Input.ButtonPressed() && PointerEvents.Pointer.IsMeantForAnother || _panelChooseCard.IsShown || PointerEvents.At(place)?.GetAbove<LuaBehaviour>() is not null;

    private void ShowTeam(TeamData team)
    {
        _deck.SetCardNum(team.cardSystem.GetDeckCardNum());
        ShowGraveCount(team.cardSystem.GetGraveCardNum());
        SetDrawCardCDPercent(team.cardSystem.GetAutoDrawCardPercent());
        SetBtnRefreshCD(Battle.GetDiscardCardPercent(Replays.playerTeamNO));
        RefreshCardView();
        HandCardPositionHandler();
        HandleCardCooldown(team.Cost_SN);
        ShowAnswers(team);
        RefreshCostView();
        RefreshMaxCost();
    }

    // Opens the panels that the battle asks for. Replays don't need them: their records have the player's choice.
    private void OpenAskedPanels()
    {
        if (Battle.isOpenCardChoosePanel)
        {
            Battle.isOpenCardChoosePanel = false;
            Offer(Cards?.deck, Battle.chooseCardPanelCardNum, false);
        }
        if (Battle.isOpenCardFoundPanel)
        {
            Battle.isOpenCardFoundPanel = false;
            Offer(Cards?.cardFoundList, Battle.foundCardPanelCardNum, true);
        }
    }

    private void Offer(LinkHead<CardProperty>? cards, int count, bool isFoundCard)
    {
        if (Replays.isReplay || cards is null)
            return;
        PutBack();
        _panelChooseCard.isFoundCard = isFoundCard;
        _panelChooseCard.ShowCards(cards, count);
    }

    private void HearOfFights()
    {
        if (Battle.isFightJustStart)
            FightStart();
        if (Battle.isFightJustEnd)
            FightEnd();
        Battle.isFightJustStart = Battle.isFightJustEnd = false;
    }

    private void DropBannedCards()
    {
        if (IsBanCardView(_currentPressCard))
            PutBack();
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

    // Between fights the screen rests, also when the end of a fight has cut off a shake.
    private void Shake() => main.LocalPosition = new(_battleUIPosition.x + ShakeOf("x"), _battleUIPosition.y + ShakeOf("y"), 0);

    private float ShakeOf(string axis) =>
        Battle.currentState == BattleControlManager.State.Fight && Shakes.IsUIShake(axis) ? (float)Shakes.GetShake(axis, true) * ShakeSize : 0;
}
