// What happens from the press on a card to its release.
public partial class BattleUI
{
    private const int LeaderIndex = 99;

    /// <summary>How long slow motion waits for another try.</summary>
    private const int StepsToTryAgain = 180;

    private CostSign _costSign = null!;
    private ArrowUnit _arrowUnit = null!;
    private RectLayout _cancelArea = null!;
    private EffectParticleBase? _cardDragEffect;
    private ShownEffect _cardChosenEffect;

    /// <summary>The card that is pressed or dragged.</summary>
    private CardWithCost? _currentPressCard;

    /// <summary>The card that glows.</summary>
    private CardWithCost? _currentChosenCard;
    private bool _isCurrentPressCardShow;
    private int _stepsToTryAgain;

    /// <summary>Starts the press of a card. Ignored in replays, where nothing would end it.</summary>
    public void HandCardMouseDownCallBack(CardWithCost card)
    {
        if (Replays.isReplay || IsBanCardView(card))
            return;
        Battle.CardMouseDown(card);
        SetCardPress(card);
        SetCardChosen(card, true);
    }

    /// <summary>Starts the press of a card, or ends the present one when given none.</summary>
    public void SetCardPress(CardWithCost? pressCard)
    {
        SetAllySelectEffect(false, 0, 0, 0, "");
        HideAtkArea();
        Units.ClearUnitSelected();
        SetCardPress(_currentPressCard, pressCard);
        _currentPressCard = pressCard;
        if (pressCard is null)
        {
            HideDrag();
            return;
        }
        OpenCardDes(null, 0, 0);
        AddSounds(Rules.cardChoosenSoundList);
    }

    /// <summary>Enlarges the pressed card and returns the last one to its size.</summary>
    public void SetCardPress(CardWithCost? lastPressCard, CardWithCost? pressCard)
    {
        var config = BattleUIConfig.instance;
        if (lastPressCard is not null && lastPressCard != pressCard)
            lastPressCard.SetScale(1, 1, 1, true, config.pressScaleTime, null);
        if (pressCard is not null and not LeaderCard)
        {
            pressCard.SetScale(config.pressScale, config.pressScale, 1, true, config.pressScaleTime, null);
            _isCurrentPressCardShow = true;
        }
        _isPressCardChanged = true;
    }

    public void SetCardChosen(CardWithCost? cardContainer, bool isNeedTween)
    {
        SetCardChosen(_currentChosenCard, cardContainer, isNeedTween);
        _currentChosenCard = cardContainer;
    }

    public void SetCardChosen(CardWithCost? currentChosenCardContainer, CardWithCost? chosenCardContainer, bool isNeedTween)
    {
        if (chosenCardContainer is null)
        {
            _cardChosenEffect.Effect?.SetActive(false);
            SetAllySelectEffect(false, 0, 0, 0, "");
            return;
        }
        if (_cardChosenEffect.HasEnded)
            MakeChosenEffect();
        chosenCardContainer.AddEffect(_cardChosenEffect.Effect, Enum_Cards.CardEffect.Chosen);
        _cardChosenEffect.Effect?.SetActive(true);
    }

    /// <summary>Whether a lesson, or a buff on the card or its owner, forbids pressing or playing a card.</summary>
    public bool IsBanCardView(CardWithCost? card)
    {
        var property = card?.cardProperty;
        if (_isCardDisableGuide && property is not null
            && (property.handIndexLogical == LeaderIndex ? !_isUseLeaderGuide : property.handIndexLogical < 0 || property.handIndexLogical + 1 != _cardDisableGuideExceptionIndex))
            return true;
        return property is not null && (Holds(property.buffSystem, "CardViewBanUse") || Holds(property.card?.owner?.buffSystem, "CardViewBanUse"));
    }

    /// <summary>Whether a place on the screen lies in the area where a dragged card is put back instead of played.</summary>
    public bool IsInCancelArea(Vector3 position)
    {
        if (_cancelArea.Owner.GetAbove<Canvas>()?.ToLocal(_cancelArea, new(position.x, position.y)) is not { } point)
            return false;
        var area = _cancelArea.Local;
        return point.x > area.x && point.x < area.Right && point.y > area.y && point.y < area.Top;
    }

    /// <summary>Shows on the energy bar what the card will take.</summary>
    public void SetCostUseSign(bool isActive, int cost)
    {
        _costSign.SetActive(isActive);
        _costSign.SetLength(_energyBar.costWidth * cost + 10);
        _costSign.SetFront();
    }

    public void CardAppear(CardWithCost? card) => ShowPressed(card, true);

    public void CardDisappear(CardWithCost? card) => ShowPressed(card, false);

    /// <summary>Ends the press of a card that leaves the hand.</summary>
    public void CheckPressedCardDestroy(CardProperty cardProperty)
    {
        if (_currentPressCard?.cardProperty is { } pressed && pressed.cardUniqueId == cardProperty.cardUniqueId)
            PutBack();
    }

    /// <summary>Ends the present press without playing the card, for example when a window opens.</summary>
    public void PutBack() => EndPress(staysSlow: false);

    /// <summary>Pulls the leader's card after the pointer.</summary>
    public void SetLeaderCardPosition(Vector3 mousePosition)
    {
        var card = _leaderCard.Owner;
        if (card.Rect is { } rect && card.GetAbove<Canvas>()?.ToLocal(rect, new(mousePosition.x, mousePosition.y)) is { } place)
            _leaderCard.SetMoveAreaPosition(new(place.x, place.y, 0));
    }

    // Before the next step of a slow frame, the pointer may be elsewhere and another card pressed.
    private void HandCardMouseUp(CardWithCost card)
    {
        using var shown = new ShownScope(true);
        if (card == _currentPressCard)
            UpdateUseCard();
    }

    // Every press ends here.
    private void EndPress(bool staysSlow)
    {
        if (_currentPressCard is null)
            return;
        CardAppear(_currentPressCard);
        SetCardPress(null);
        SetCardChosen(null, false);
        if (staysSlow)
            _stepsToTryAgain = StepsToTryAgain;
        else
            Battle.SetBulletTimeActive(false);
    }

    private void WaitForAnotherTry()
    {
        if (_currentPressCard is not null)
            _stepsToTryAgain = 0;
        else if (_stepsToTryAgain > 0 && !OEF.Instance.isSysPause && --_stepsToTryAgain == 0)
            Battle.SetBulletTimeActive(false);
    }

    private void HideDrag()
    {
        _leaderCard.SetMoveAreaPosition(Vector3.Zero);
        _arrowUnit.SetActive(false);
        _cardDragEffect?.SetActive(false);
        SetCostUseSign(false, 0);
        CloseCardDes();
    }

    private static bool Holds(BuffSystem? buffs, string effect) => buffs?.Holds(effect) == true;

    private void ShowPressed(CardWithCost? card, bool isShown)
    {
        if (card is null or LeaderCard)
            return;
        if (_isCurrentPressCardShow != isShown)
        {
            _isCurrentPressCardShow = isShown;
            var effect = isShown ? card.cardProperty?.card?.ca.appearEffectId : card.cardProperty?.card?.ca.disappearEffectId;
            AddEffect(card, effect, isShown ? Enum_Cards.CardEffect.Appear : Enum_Cards.CardEffect.Disappear);
        }
        card.SetActive(isShown);
    }

    private void AddEffect(CardWithCost card, FactoryOrder? order, Enum_Cards.CardEffect kind) => AddEffect(card, order?.id ?? 0, kind);

    private void AddEffect(CardWithCost card, int effectId, Enum_Cards.CardEffect kind)
    {
        if (effectId >= 1)
            card.AddEffect(Effects.Produce(effectId) as EffectBase, kind);
    }

    private void InitPress()
    {
        _arrowUnit = new ArrowUnit();
        _arrowUnit.Init();
        _arrowUnit.SetActive(false);
        _cancelArea = _cardArea.Part<RectLayout>("CancelArea");
        MakeChosenEffect();
        Events.AddListener(Enum_Event.BattleStatus_Pause, PutBack);
    }

    private void MakeChosenEffect()
    {
        _cardChosenEffect = new(Effects.ProduceOn(Rules.cardChosenEffectId, _hand));
        _cardChosenEffect.Effect?.SetActive(false);
        _cardChosenEffect.Effect?.SetLocalPosition(0, 0, 0);
    }

    private void DestroyPress()
    {
        _currentPressCard = _currentChosenCard = null;
        _arrowUnit.Destroy();
    }
}
