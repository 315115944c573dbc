using ViewAction = BattleOperationFactory.CardViewAction;

public partial class Card
{
    /// <summary>Plays the card: gives its owner the action, moves the card out of its pile, and starts its buff.</summary>
    /// <returns>False if a listener has destroyed, discarded or changed the card before.</returns>
    public bool Use(Unit? target, long targetXSN, long targetZSN, bool isHand)
    {
        var held = cardProperty!;
        var costSN = held.GetCostSN(true);
        var level = 1;
        var numbers = Snapshots.NewSnapshot();
        var isAlive = owner is { isAlive: true };
        if (isAlive)
        {
            level = held.GetCardLv();
            (this.target, this.targetXSN, this.targetZSN) = (target, targetXSN, targetZSN);
            var xSN = PlaceOf(owner!, targetXSN);
            var action = GetAction();
            Aim(xSN, targetXSN);
            if (!isShadowCard)
            {
                var place = held.state;
                Events.Broadcast(Enum_Event.BeforeUseCard, held);
                if (held.card != this || held.state != place)
                {
                    numbers.Recycle();
                    return false;
                }
                held.teamData?.battleData?.RecordUseCardInfo(this);
            }
            if (action is not null)
                Command(action, level, costSN, target, targetXSN, xSN, targetZSN);
            else
            {
                held.property.handleSnapshot();
                numbers.Clone(held.property.snapshot, true);
                ShowCutIn();
            }
            targetXSN = xSN;
        }
        Units.ClearUnitSelected();
        // Listeners may change or destroy the card, which still has to start its buff.
        using var keptCard = held.Keep();
        using var keptBehaviour = Keep();
        Leave(isHand);
        if (!isShadowCard)
            Events.Broadcast(Enum_Event.AfterUseCard, held);
        if (isAlive)
            HandleBuff(ca.startBuffId.id, level, costSN, targetXSN, targetZSN, numbers);
        ReleaseAction();
        numbers.Recycle();
        Settle(held, level);
        return true;
    }

    /// <summary>Runs when the card has entered the hand.</summary>
    public void InHand()
    {
        var held = cardProperty!;
        ReleaseAction();
        if (owner is { isAlive: true })
            AddOwnBuff(ca.inhandBuffId.id);
        ReleaseAction();
        // Listeners may destroy the card.
        if (!held.isRecycled)
            Events.Broadcast(Enum_Event.GuildanceCondition_GetCardInHand, held);
        if (!held.isRecycled)
            Events.Broadcast(Enum_Event.GetCardInHand_AnyWay, held);
    }

    /// <summary>Runs once all cards of a batch are in the hand.</summary>
    public void HandleBuffInHandOver()
    {
        var isAlive = owner is { isAlive: true };
        if (isAlive)
            AddOwnBuff(ca.inhandOverBuffId.id);
        ReleaseAction();
        // Only the first active buff is used.
        foreach (BuffDestroyCardInHand buff in cardProperty?.buffSystem.All("DestroyCardInHand", isLiveOnly: true) ?? default)
        {
            if (!buff.ca.isDeadDontDestroy || isAlive)
                Banished(cardProperty!.state == Enum_Cards.CardViewState.InHand);
            return;
        }
    }

    /// <summary>Discards the card, to the graveyard or back onto the deck.</summary>
    public void Discard(bool isToGraveyard, bool isSkill, bool isDiscardButton, BuffBase? buff)
    {
        if (ca.isNotDiscard)
        {
            buff?.Recycle();
            return;
        }
        var held = cardProperty!;
        if (buff is not null)
        {
            buff.snapshot?.SetTargetCard(this, -1);
            held.AddBuff(buff);
            // The buff may have moved or changed the card.
            if (held.state == Enum_Cards.CardViewState.InHand)
                held.card?.Discard(isToGraveyard, isSkill, isDiscardButton, null);
            return;
        }
        ShowMove(isDestroyAfterDiscard ? ViewAction.HandDestroy : isToGraveyard ? ViewAction.HandToGrave : ViewAction.HandToDeck);
        var isDestroyed = isDestroyAfterDiscard;
        MoveOutOfHand(isDestroyed, isToGraveyard);
        Events.Broadcast(Enum_Event.DiscardCard, this, isSkill, isDiscardButton);
        Events.Broadcast(Enum_Event.LoseCardFromHand_AnyWay, held);
        if (!isDestroyed)
            held.AfterUsed();
        // Listeners may have destroyed the card, and AfterUsed may have undone a temporary change.
        if (held.card is not { } card)
            return;
        card.AddOwnBuff(ca.discardBuffId.id);
        if (isSkill)
            card.AddOwnBuff(ca.discardBySkillBuffId.id);
        card.ReleaseAction();
        if (!isDestroyed)
            return;
        Events.Broadcast(Enum_Event.ExiledCard, held);
        held.Recycle();
    }

    /// <summary>Removes the card from the battle, whatever its pile.</summary>
    public void Banished(bool isInHand)
    {
        var held = cardProperty!;
        ViewAction? move = held.state switch
        {
            Enum_Cards.CardViewState.InDeck => ViewAction.DeckDestroy,
            Enum_Cards.CardViewState.InGrave or Enum_Cards.CardViewState.WaitToGrave => ViewAction.GraveDestroy,
            Enum_Cards.CardViewState.InHand => ViewAction.HandDestroy,
            _ => null,
        };
        if (move is { } shown)
            ShowMove(shown);
        if (isInHand)
            MoveOutOfHand(true, true);
        else
            Cards.AfterBanished(held);
        AddOwnBuff(ca.banishBuffId.id);
        Events.Broadcast(Enum_Event.ExiledCard, held);
        Events.Broadcast(Enum_Event.LoseCardFromHand_AnyWay, held);
        held.Recycle();
    }

    /// <summary>Destroys a new card that exceeds the limit.</summary>
    public void CreateToDestroy() => cardProperty?.Recycle();

    public void MoveOutOfHand(bool isDestroy, bool isToGraveyard)
    {
        if (isShadowCard)
            return;
        if (cardProperty!.isLeaderCard)
        {
            Cards.RestartLeaderCard(isDestroy);
            return;
        }
        Battle.Screen?.CheckPressedCardDestroy(cardProperty);
        if (isToGraveyard)
            Cards.AfterUseHandCard(cardProperty, isDestroy);
        else
            Cards.HandToDeck(cardProperty, isDestroy);
    }

    /// <summary>Moves a card that was played or discarded from the deck to the graveyard, or destroys it.</summary>
    public void DeckToGrave()
    {
        if (isShadowCard)
            return;
        if (cardProperty!.isLeaderCard)
        {
            Cards.RestartLeaderCard(isDestroyAfterUse);
            return;
        }
        Cards.AfterUseDeckCard(cardProperty, isDestroyAfterUse);
        ShowMove(isDestroyAfterUse ? ViewAction.DeckDestroy : ViewAction.DeckSearchToGrave);
        if (isDestroyAfterUse)
            cardProperty.Recycle();
    }

    private void Command(UnitAction action, int level, long costSN, Unit? target, long offsetXSN, long xSN, long zSN)
    {
        var actor = owner!;
        var held = cardProperty!;
        action.isLeaderCard = held.isLeaderCard;
        action.CopyCardProperty(held);
        SetSkillParams(action.actionData!, actor);
        if (ca.isChainBreaker)
            Battle.BreakChain(ca.chainBreakNum);
        if (ca.isChain)
            Battle.AddChainPoint(skillCA, level, action.ca.id, actor);
        action.SetIsSkill(true);
        foreach (var buff in held.buffSystem.All("ActionStartBuff", isLiveOnly: true))
            if (buff is CardBuffSetStartAction start)
                action.startBuffs.Add(new(start.ca.buffId.id, start.Level));
        action.actionData!.SetValueSN(costSN, "SpendCost", "Number", false);
        action.actionData.SetCard(this);
        action.actionData.SetSourceCard(this);
        SaveCardViewPos(action.actionData);
        if (IsAroundOwner)
            action.SetDirection(DirectionOf(actor, offsetXSN), offsetXSN);
        _isCommanded = actor.controller is not null;
        if (actor.controller is CardController controller)
            controller.SetAction(action, skillCA, level, target, xSN, 0, zSN, false, Battle.GetBattleFrame() + GameSetting.Instance.cardActionDelay);
        else
            actor.controller?.SetAction(action, target, xSN, 0, zSN);
    }

    private void Leave(bool isHand)
    {
        if (!isHand)
        {
            DeckToGrave();
            return;
        }
        if (!cardProperty!.isLeaderCard && !isShadowCard)
            ShowMove(isDestroyAfterUse ? ViewAction.HandDestroy : ViewAction.HandToGrave);
        MoveOutOfHand(isDestroyAfterUse, true);
        Events.Broadcast(Enum_Event.LoseCardFromHand_AnyWay, cardProperty);
    }

    private void Settle(CardProperty held, int level)
    {
        var useOnce = Data.battleConfig!.ca.tagUseOnceId.id;
        if (useOnce > 0 && CompareTool.CardTagCompare(_tagList, useOnce))
            held.teamData?.cardSystem.StorageCard(Enum_Cards.CardType.UseOnce, this, skillCA?.id ?? -1, level, owner);
        if (!isDestroyAfterUse && held.state != Enum_Cards.CardViewState.Destroy)
            held.AfterUsed();
        else if (!held.isLeaderCard)
            held.Recycle();
    }
}
