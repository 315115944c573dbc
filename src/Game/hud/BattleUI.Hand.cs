using Plume;
using CardNode = R.LinkNode<CardWithCost>;

// The hand of cards: where each lies, and what it shows.
public partial class BattleUI
{
    private const float CardHalfWidth = 101, CardHalfHeight = 160;

    private SceneObject _hand = null!;
    private Template? _cardTemplate;
    private LeaderCard _leaderCard = null!;
    private PanelChooseCard _panelChooseCard = null!;

    /// <summary>The widgets on all views; no panel loads their resources.</summary>
    private readonly List<UIBase> _cardWidgets = [];

    /// <summary>Views without a card.</summary>
    private readonly LinkHead<CardWithCost> _freeCards = new();

    /// <summary>The hand, its first place first.</summary>
    private readonly LinkHead<CardWithCost> _handCards = new();
    private int _lastHandCardCount = -1;

    /// <summary>A place in the hand, and where its card is held instead, so that the card under the pointer stays there while others come and go.</summary>
    private (float Place, float At) _held;

    /// <summary>Another card is pressed than in the last step.</summary>
    private bool _isPressCardChanged;

    /// <summary>Creates the views for the hand and the leader's card, once the battle knows its crew.</summary>
    public void InitCardView()
    {
        _currentPlayerTeamData = Battle.GetTeamData(Replays.playerTeamNO);
        if (_currentPlayerTeamData is not { } team)
            return;
        MakeSigns();
        for (var left = SafeMath.SafeNumberToInt(team.property.GetValueSN("HandCardMax")); left > 0; left--)
            AddHandView();
        _leaderCard.cardProperty?.Recycle();
        _leaderCard.cardProperty = CardFactory.CloneCardProperty(team.cardSystem.leaderCard);
        _leaderCard.SetActive(_leaderCard.cardProperty is not null);
        _leaderCard.InitLeaderCard();
        _panelChooseCard.SetActive(false);
        _energyBar.SetEnergyMax(SafeMath.SafeNumberToInt(team.CostMax_SN));
        cardDes?.SetActive(false);
        _isDescriptionOpen = false;
        SetLimits();
        UI.Open("UI/Battle/TestLevel", Replays.isBattleTest ? """{"isHide":false}""" : """{"isHide":true}""");
        if (Levels.currentLevel!.ca.saleLevelType == "Core")
            coreBuff!.InitCoreBuffView();
    }

    public void RefreshCardView()
    {
        for (var node = _handCards.first; node is not null; node = node.next)
            node.item!.RefreshView();
        _leaderCard.RefreshView();
    }

    /// <summary>Moves every card to its place. The cards beside a pressed one make room for it.</summary>
    public void HandCardPositionHandler()
    {
        var config = BattleUIConfig.instance;
        var isHeldElsewhere = HoldUnderPointer();
        var (isPressed, isPast) = (_currentPressCard is not null, _currentPressCard is LeaderCard);
        var index = 0;
        for (var node = _handCards.first; node is not null; node = node.next, index++)
        {
            var card = node.item!;
            var property = card.cardProperty!;
            isPast |= card == _currentPressCard;
            if (index != property.handIndexLogical || _handCards.count != _lastHandCardCount || _isPressCardChanged || isHeldElsewhere)
            {
                var isAfter = isPast && card != _currentPressCard;
                var aside = !isPressed ? 0 : isAfter ? -config.unpressOffsetX : config.unpressOffsetX;
                var lean = !isPressed || card == _currentPressCard ? 0 : isAfter ? config.unpressOffsetRZ : -config.unpressOffsetRZ;
                SendTo(card, property, index, aside, lean);
            }
            card.Owner.SetAsLastSibling();
        }
        StepTweeningCards();
        _currentPressCard?.Owner.SetAsLastSibling();
        _isPressCardChanged = false;
        _lastHandCardCount = _handCards.count;
    }

    /// <summary>Shows which cards can be played.</summary>
    public void HandleCardCooldown(long currentCost_SN)
    {
        for (var node = _handCards.first; node is not null; node = node.next)
        {
            var card = node.item!;
            var isBlack = card.cardProperty!.card!.ca.color == "Black";
            card.SetNotEnoughCostVisible(!isBlack && !CanBePaid(card.cardProperty));
            card.SetCooldown(isBlack ? 1 : CooldownOf(card, card.cardProperty), card == _currentPressCard);
        }
        _leaderCard.SetEnable(!_isCardLocked && Cards!.isLeaderCardEnable);
        if (!_isCardLocked)
            _leaderCard.SetProgress(1 - Cards!.GetLeaderCardProgressPercent(), true, false);
    }

    /// <summary>The node of a view by its place in the hand, or none past its end.</summary>
    public CardNode? GetCard(int cardIndex)
    {
        var node = _handCards.first;
        for (; node is not null && cardIndex > 0; cardIndex--)
            node = node.next;
        return node;
    }

    /// <summary>Adds a view to the hand at its card's place.</summary>
    public CardNode GetCard(CardProperty cardProperty, bool isActive)
    {
        if (_freeCards.first is null && _handCards.count < Rules.handCardNumMaxFinal)
            AddHandView();
        var node = _freeCards.RemoveFirst(false) ?? throw new InvalidOperationException($"The hand has no room for more than {Rules.handCardNumMaxFinal} cards.");
        var card = node.item!;
        card.SetActive(isActive);
        card.cardProperty = cardProperty;
        var index = 0;
        for (var other = _handCards.first; other is not null && other.item!.cardProperty!.handIndexLogical <= cardProperty.handIndexLogical; other = other.next)
            index++;
        _handCards.AddByIndex(node, index);
        return node;
    }

    public CardNode CreateHandCard(CardProperty cardProperty, Vector3 position, Vector3 rotation, Vector3 scale, bool isActive)
    {
        var node = GetCard(cardProperty, isActive);
        Place(node.item!, position, rotation, scale);
        cardProperty.state = Enum_Cards.CardViewState.InHand;
        cardProperty.handIndexLogical = -1;
        return node;
    }

    public CardNode? GetHandCardNodeByHandUniqueIndex(int handCardUniqueId)
    {
        for (var node = _handCards.first; node is not null; node = node.next)
            if (node.item!.cardProperty?.cardUniqueId == handCardUniqueId)
                return node;
        return null;
    }

    public void ClearCardTween(CardWithCost? card) => card?.ClearTween();

    /// <summary>Removes a view from the hand and recycles its card.</summary>
    public void RemoveCardFromHand(CardNode node)
    {
        var card = node.item!;
        if (card == _currentPressCard)
            PutBack();
        if (card == _currentChosenCard)
            SetCardChosen(null, false);
        ClearCardTween(card);
        node.Detach();
        card.Release();
        _freeCards.AddFirst(node);
        card.SetActive(false);
    }

    public void ReleaseAllCards()
    {
        while (_handCards.first is { } node)
            RemoveCardFromHand(node);
    }

    // Cards may come and go while the player reaches for another one. Returns whether the hand has to move.
    private bool HoldUnderPointer()
    {
        if (_currentPressCard is not null)
            return false;
        var before = _held;
        if (PointerOverHand() is not { } pointerX)
            _held = default;
        else if (_handCards.count != _lastHandCardCount)
            StayAt(pointerX);
        return _held != before;
    }

    private void StayAt(float pointerX)
    {
        var config = BattleUIConfig.instance;
        // Beside the outermost card, where pointers often rest, none is held.
        var least = CardHalfWidth;
        var (index, held) = (0, default((float Place, float At)));
        for (var node = _handCards.first; node is not null; node = node.next, index++)
        {
            // A card that has just come has no place yet.
            if (node.item!.isTweening || node.item.cardProperty!.handIndexLogical is not (>= 0 and var last))
                continue;
            var x = BesideHeld(config.GetCardPositionByCardIndex(_lastHandCardCount, last).position.x, _lastHandCardCount);
            if (MathF.Abs(x - pointerX) >= least)
                continue;
            least = MathF.Abs(x - pointerX);
            held = (config.GetCardPositionByCardIndex(_handCards.count, index).position.x, x);
        }
        _held = held;
    }

    /// <summary>Moves a place in a hand of some size along with the held card. The outer cards stay where a full hand ends, beside the deck, and those between move closer.</summary>
    private float BesideHeld(float x, int count)
    {
        var (place, at) = _held;
        if (x == place)
            return at;
        var config = BattleUIConfig.instance;
        var last = config.GetCardPositionByCardIndex(count, 0).position.x;
        var end = Math.Max(last, config.GetCardPositionByCardIndex(Rules.handCardNumMax, 0).position.x);
        var outer = MathF.CopySign(last, x - place);
        return at + (x - place) * (Math.Clamp(outer + at - place, -end, end) - at) / (outer - place);
    }

    /// <summary>The pointer's place along the hand, or null when it is elsewhere.</summary>
    private float? PointerOverHand()
    {
        var pointer = Pointer.GetMousePosition();
        if (_hand.Rect is not { } rect || _hand.GetAbove<Canvas>()?.ToLocal(rect, new(pointer.x, pointer.y)) is not { } place)
            return null;
        return MathF.Abs(place.x) < BattleUIConfig.instance.HandHalfWidth + CardHalfWidth && MathF.Abs(place.y) < CardHalfHeight ? place.x : null;
    }

    private static void Place(CardWithCost card, Vector3 position, Vector3 rotation, Vector3 scale)
    {
        card.SetPosition(position.x, position.y, position.z, false, 0, null);
        card.SetRotation(rotation.x, rotation.y, rotation.z, false, 0, null);
        card.SetScale(scale.x, scale.y, scale.z, false, 0, null);
    }

    private void SendTo(CardWithCost card, CardProperty property, int index, float aside, float lean)
    {
        if (property.state != Enum_Cards.CardViewState.InHand || card.isTweening)
            return;
        var (place, time) = (BattleUIConfig.instance.GetCardPositionByCardIndex(_handCards.count, index), BattleUIConfig.instance.dealCardTime);
        card.SetPosition(BesideHeld(place.position.x, _handCards.count) + aside, place.position.y, place.position.z, true, time, null);
        card.SetRotation(place.rotation.x, place.rotation.y, place.rotation.z + lean, true, time, null);
        property.handIndexLogical = index;
    }

    private bool CanBePaid(CardProperty property) =>
        property.isLeaderCard || _currentPlayerTeamData!.Cost_SN - _currentPlayerTeamData.QueuedCost_SN >= property.GetCostSN(true);

    private float CooldownOf(CardWithCost card, CardProperty property)
    {
        // On a darkened screen a lesson shows cards that can't be played yet.
        var isBanned = !guildanceMask.Owner.ActiveSelf && IsBanCardView(card);
        if (!CanBePaid(property) || _isCardLocked || property.card!.owner is not { isAlive: true } owner || isBanned)
            return 1;
        return owner.controller is CardController controller && !property.card.ca.isNoCD ? controller.GetCDPercent() : 0;
    }

    private void InitHand()
    {
        _hand = _cardArea.Part("Hand");
        _cardTemplate = Resources.GetRes<Template>("UI/Common/Card/Card");
        cardDes = _cardArea.Find("CardDes")?.GetOrAdd<CardDes>();
        cardDes?.SetActive(false);
        _leaderCard = _hand.Part("LeaderCard").GetOrAdd<LeaderCard>();
        _leaderCard.Init(true);
        _leaderCard.SetActive(true);
        _leaderCard.mouseDownCallBack = HandCardMouseDownCallBack;
        _leaderCard.mouseUpCallBack = HandCardMouseUp;
        _leaderCard.keyCallBack = PlayByKey;
        _cardArea.Find("PlayerBuff")?.SetActive(false);
        _panelChooseCard = new PanelChooseCard(main.Part("TeamCards"));
    }

    private void DestroyHand()
    {
        HudWidgets.Release(_cardWidgets);
        _freeCards.Clear();
        _handCards.Clear();
        _movingCards.Clear();
        _freeMovingCards.Clear();
        _allySigns.Clear();
        _panelChooseCard.Destroy();
    }

    private void AddHandView()
    {
        var card = MakeView(true);
        card.Owner.SiblingIndex = 1;
        card.SetActive(false);
        _freeCards.AddFirst(card);
    }

    private CardWithCost MakeView(bool isNeedMouseListener)
    {
        var card = _cardTemplate!.Instantiate(_hand).GetOrAdd<CardWithCost>();
        _cardWidgets.AddRange(HudWidgets.Load(card.Owner));
        card.Init(isNeedMouseListener);
        card.mouseDownCallBack = HandCardMouseDownCallBack;
        card.mouseUpCallBack = HandCardMouseUp;
        card.keyCallBack = PlayByKey;
        card.InitTween();
        return card;
    }

    private void MakeSigns()
    {
        _diagonalSign = MakeSign<AttackAreaEffect>(Rules.attackSignDiagonalId);
        _directionSign = MakeSign<AttackAreaEffect>(Rules.attackSignDirectionId);
        _selectRoleAllyEffect = MakeSign<RoleSelectEffect>(Rules.selectRoleAllyId);
        _cardDragEffect = MakeSign<EffectParticleBase>(Rules.cardDragEffectId);
        _cardDragEffect?.PlayParticle();
        for (var left = 2 * GameSetting.Instance.teamRoleNum; left > 0; left--)
            if (MakeSign<AttackAreaEffect>(Rules.attackSignDiagonalId) is { } marker)
            {
                marker.SetScale(1f, 1f, 1f);
                _allySigns.Add(marker);
            }
    }

    private T? MakeSign<T>(FactoryOrder order) where T : EffectBase
    {
        var sign = order.id < 1 ? null : Effects.Produce(order.id) as T;
        sign?.SetActive(false);
        return sign;
    }

    private void SetLimits()
    {
        if (Levels.currentLevel is not { } level)
            return;
        if (level.HasTimeLimit())
            _timerAndWave.SetTimeMax(level.ca.timeLimit);
        if (level is not (LevelDefence or LevelTimeLimit))
            _timerAndWave.SetWaveMax(level.GetLevelWaveNum());
    }
}
