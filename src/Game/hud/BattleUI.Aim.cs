// Shows the targets of a dragged card, and plays the card where the player releases it.
public partial class BattleUI
{
    private AttackAreaEffect? _diagonalSign;
    private AttackAreaEffect? _directionSign;
    private RoleSelectEffect? _selectRoleAllyEffect;
    private string _ringColor = "";
    private readonly List<AttackAreaEffect> _allySigns = [];

    // Where the card would act.
    private long _targetXSN;
    private long _targetZSN;

    /// <summary>Whether the player could play any card now.</summary>
    internal bool CanPlay
    {
        get
        {
            for (var node = _handCards.first; node is not null; node = node.next)
                if (CanBePlayed(node.item!))
                    return true;
            return CanBePlayed(_leaderCard);
        }
    }

    /// <summary>One step of a drag.</summary>
    public void UpdateUseCard()
    {
        if (Levels.IsGameOver || _currentPressCard is not { cardProperty: { card: { } card } property } pressed)
            return;
        (_targetXSN, _targetZSN) = (0, 0);
        if (pressed is LeaderCard)
            SetLeaderCardPosition(Pointer.GetMousePosition());
        SetCostUseSign(true, SafeMath.SafeNumberToInt(property.GetCostSN(true)));
        Units.ClearUnitSelected();
        if (card.owner is { isAlive: true } owner && owner != _currentPlayerTeamData!.sysUnit)
            SetAllySelectEffect(true, SafeMath.SafeNumberToFloat(owner.x_SN), 0, SafeMath.SafeNumberToFloat(owner.z_SN), card.ca.color);
        if (OEF.Instance.isSysPause)
            ShowGroundArea(true);
        if (CanBeDropped(property))
            Aim(pressed, card);
        else
            StopAiming(pressed);
        if (Input.HasLostFocus)
            PutBack();
        else if (!Input.ButtonHeld())
            LetGo(property, card);
    }

    /// <summary>Shows a ring under the card's owner.</summary>
    public void SetAllySelectEffect(bool isActive, float x, float y, float z, string cardColor)
    {
        if (_selectRoleAllyEffect is not { } ring)
            return;
        ring.SetActive(isActive);
        if (isActive)
            ring.SetLocalPosition(x, y, z);
        // Each change begins the ring's animation anew.
        if (isActive && cardColor != _ringColor)
            ring.ChangeByCardColor(cardColor);
        _ringColor = isActive ? cardColor : "";
    }

    public void HideAtkArea() => SetAtkArea(false, "", "", 0, 0, 0, 0, 0, 0, Enum_Unit.Direction.right, null);

    /// <summary>Shows on the ground where a card will act.</summary>
    public void SetAtkArea(
        bool isActive, string signType, string areaColorType, float x, float y, float z, float scaleX, float scaleY, float scaleZ, Enum_Unit.Direction direction, List<Unit>? targetList)
    {
        _diagonalSign?.SetActive(false);
        _directionSign?.SetActive(false);
        foreach (var marker in _allySigns)
            marker.SetActive(false);
        if (!isActive)
            return;
        var color = ColorOf(areaColorType);
        if (signType == "AllAlly")
        {
            for (var index = 0; index < Math.Min(_allySigns.Count, targetList?.Count ?? 0); index++)
                Mark(_allySigns[index], targetList![index], color);
            return;
        }
        if ((signType == "Direction" ? _directionSign : _diagonalSign) is not { } sign)
            return;
        sign.SetColor(color);
        sign.SetScale(scaleX, scaleY, scaleZ);
        sign.SetLocalPosition(x, y, z);
        sign.SetActive(true);
        sign.SetDirection(direction);
    }

    private static void Mark(AttackAreaEffect marker, Unit target, Color color)
    {
        marker.SetLocalPosition(SafeMath.SafeNumberToFloat(target.x_SN), SafeMath.SafeNumberToFloat(target.y_SN), SafeMath.SafeNumberToFloat(target.z_SN));
        marker.SetActive(true);
        marker.SetColor(color);
    }

    private static Color ColorOf(string cardColor)
    {
        var setting = GameSetting.Instance;
        return cardColor switch
        {
            "Red" => setting.areaColorRed,
            "Yellow" => setting.areaColorYellow,
            "Blue" => setting.areaColorBlue,
            "Green" => setting.areaColorGreen,
            "Purple" => setting.areaColorPurple,
            "Black" => setting.areaColorBlack,
            _ => Color.White,
        };
    }

    /// <summary>Plays the card with the keyboard focus on the foremost foe, and passes the focus on to the next card.</summary>
    private void PlayByKey(CardWithCost view)
    {
        using var shown = new ShownScope(true);
        // Words that hold the fight are read first, unless they ask for a card.
        if (OEF.Instance.isSysPause && !Events.HasListeners(Enum_Event.GuildanceCondition_UseCard))
            return;
        HandCardMouseDownCallBack(view);
        if (view != _currentPressCard)
            return;
        if (view.cardProperty is { card: { owner: { isAlive: true } owner } card } property && CanBePlayed(property))
        {
            var foes = Units.GetUnitListByHitMask(owner.hitMask).SelectMany(static side => side);
            AimAt(card, owner, SafeMath.SafeNumberToFloat(foes.Select(static foe => foe.x_SN).DefaultIfEmpty(owner.x_SN).Min()), 0);
            PlayCard(property, card);
            (GetHandCardNodeByHandUniqueIndex(property.cardUniqueId)?.next ?? _handCards.first)?.item!.Focus();
        }
        PutBack();
    }

    // After the last card of a hand the keyboard goes on with the next one that comes.
    private void KeepFocusInHand()
    {
        if (PointerEvents.IsFocusLost && _handCards.first?.item is { isTweening: false } card)
            card.Focus();
    }

    private bool CanBeDropped(CardProperty property) => !IsInCancelArea(Pointer.GetMousePosition()) && CanBePlayed(property);

    private bool CanBePlayed(CardWithCost view) => !IsBanCardView(view) && view.cardProperty is { card.owner.isAlive: true } property && CanBePlayed(property);

    private bool CanBePlayed(CardProperty property) =>
        CanBePaid(property) && property.card!.IsReady() && property.card.IsCanBeUsed()
        && !_currentPlayerTeamData!.IsQueued(property) && Battle.currentState == BattleControlManager.State.Fight;

    private void Aim(CardWithCost pressed, Card card)
    {
        var (ground, over) = (Pointer.GetMouseWorldPositionGround(), Pointer.GetMouseWorldPositionCardEffect());
        if (_cardDragEffect is { } trail)
        {
            trail.SetActive(true);
            // Hiding it after the last drag has stopped the particles.
            trail.PlayParticle();
            trail.SetLocalPosition(over.x, over.y, over.z);
        }
        CloseCardDes();
        _arrowUnit.SetStartPosition(pressed.Owner.Position);
        _arrowUnit.SetEndPosition(Pointer.GetMousePosition());
        _arrowUnit.SetActive(true);
        if (card.owner is { isAlive: true } owner)
            AimAt(card, owner, ground.x, ground.z);
    }

    private void StopAiming(CardWithCost pressed)
    {
        CardAppear(pressed);
        _arrowUnit.SetActive(false);
        HideAtkArea();
        OpenCardDes(null, 0, 0);
        _cardDragEffect?.SetActive(false);
    }

    private void AimAt(Card card, Unit owner, float x, float z)
    {
        var kind = card.ca.atkAreaType;
        if (kind is not ("AllAlly" or "FixedArea" or "Direction" or "TargetArea" or "Self" or "Single" or "VariableArea"))
            return;
        if (kind == "Direction")
            (x, z) = (SafeMath.SafeNumberToFloat(owner.x_SN) + (int)owner.direction, SafeMath.SafeNumberToFloat(owner.z_SN));
        var direction = Enum_Unit.Direction.right;
        List<Unit>? targets = null;
        if (kind != "Self")
            targets = card.GetTargetPositionSN(x, z, out _targetXSN, out _targetZSN, out direction);
        var single = kind == "Self" ? owner : kind == "Single" ? targets?.FirstOrDefault() : null;
        if (single is not null)
            (_targetXSN, _targetZSN) = (single.x_SN, single.z_SN);
        if (kind == "AllAlly")
            (_targetXSN, _targetZSN) = (owner.x_SN, owner.z_SN);
        Select(card, kind is "Self" or "Single" ? null : targets, single);
        var (width, depth) = kind is "AllAlly" or "Self" or "Single" ? (2f, 2f) : (SafeMath.SafeNumberToFloat(card.attackArea_SN), 7f);
        SetAtkArea(true, kind, card.ca.color, SafeMath.SafeNumberToFloat(_targetXSN), 0, SafeMath.SafeNumberToFloat(_targetZSN), width, depth, 1, direction, targets);
        if (kind is "FixedArea" or "Direction")
            _targetXSN = owner.x_SN;
    }

    private void Select(Card card, List<Unit>? targets, Unit? single)
    {
        var status = card.ca.targetColor switch
        {
            "AttackTest" => Enum_Unit.ViewStatus.AttackTest,
            "HealAndAttackTest" => Enum_Unit.ViewStatus.HealAndAttackTest,
            _ => Enum_Unit.ViewStatus.HealTest,
        };
        if (single is not null)
            Units.SetUnitSelected(single, status);
        for (var index = 0; index < targets?.Count; index++)
            Units.SetUnitSelected(targets[index], status);
    }

    private void LetGo(CardProperty property, Card card)
    {
        Events.Broadcast(Enum_Event.GuildanceCondition_CardArea, Pointer.GetMouseWorldPositionGround());
        // When a lesson refuses the place, the player tries again in slow motion.
        var isAllowed = Battle.useSuccess;
        if (isAllowed && CanBeDropped(property))
            PlayCard(property, card);
        EndPress(staysSlow: !isAllowed);
    }

    private void PlayCard(CardProperty property, Card card)
    {
        var handIndex = property.handIndexLogical == LeaderIndex ? LeaderIndex : Cards!.GetHandCardIndexByHandCardUniqueId(property.cardUniqueId);
        if (handIndex == -1)
            return;
        Events.Broadcast(Enum_Event.GuildanceCondition_UseCard, property);
        // For these kinds of area the place is relative to the card's owner.
        var targetXSN = card.ca.atkAreaType is "AllAlly" or "FixedArea" or "Direction" or "Self" ? _targetXSN - (card.owner?.x_SN ?? 0) : _targetXSN;
        _currentPlayerTeamData!.AddOperation(handIndex, targetXSN, false, -1);
        Effects.PlayOn(Rules.cardActiveEffectId, main);
        AddSounds(Rules.cardUseStartSoundList);
    }
}
