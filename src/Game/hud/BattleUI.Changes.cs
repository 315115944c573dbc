// Changes of cards that stay where they are.
public partial class BattleUI
{
    public void ChangeCardHand(BattleOperationCardView operation)
    {
        if (ViewInHand(operation.handCardUniqueId) is not { } card)
            return;
        card.cardProperty?.Recycle();
        card.cardProperty = Take(operation);
        card.cardProperty.state = Enum_Cards.CardViewState.InHand;
        card.cardProperty.handIndexLogical = -1;
        AddEffect(card, Rules.cardChangeEffectId, Enum_Cards.CardEffect.Change);
    }

    public void ChangeLeaderCard(BattleOperationCardView operation)
    {
        AddEffect(_leaderCard, Rules.cardChangeEffectId, Enum_Cards.CardEffect.Change);
        _leaderCard.cardProperty?.Recycle();
        _leaderCard.cardProperty = Take(operation);
    }

    /// <summary>Shows or hides a lasting effect on a card in the hand, or on the leader's.</summary>
    public void SetCardViewEffect(int handCardUniqueId, int effectId, bool isActive, bool isLeaderCard)
    {
        if (effectId >= 1)
            (isLeaderCard ? _leaderCard : ViewInHand(handCardUniqueId))?.SetCardEffect(effectId, isActive);
    }

    public void SyncCardViewTag(int handCardUniqueId, List<CardTagFVO>? fvo)
    {
        if (fvo is not null)
            ViewInHand(handCardUniqueId)?.SyncCardTag(fvo);
    }

    /// <summary>Gives a buff to the copy of a card, or removes what the buff dispels.</summary>
    public void SyncCardViewBuff(int handCardUniqueId, BuffBase? buff, bool isAddBuff)
    {
        if (buff is null)
            return;
        if (ViewInHand(handCardUniqueId)?.cardProperty is not { } copy)
        {
            if (isAddBuff)
                buff.Recycle();
            return;
        }
        if (isAddBuff)
        {
            copy.AddBuff(buff);
            return;
        }
        if (buff.ca is CardViewBuffDispelBuffByIdCA dispel)
            copy.Dispel(dispel.buff.id, dispel.dispelTime, dispel.isTriggerDispelEffect);
    }

    /// <summary>Updates a card in the hand, which grows for a moment.</summary>
    public void handCardAddBuff(BattleOperationCardView operation)
    {
        if (ViewInHand(operation.handCardUniqueId) is not { } card)
            return;
        card.HandCardAddBuff(null, null);
        card.cardProperty?.Recycle();
        card.cardProperty = Take(operation);
    }

    private CardWithCost? ViewInHand(int handCardUniqueId) => GetHandCardNodeByHandUniqueIndex(handCardUniqueId)?.item;
}
