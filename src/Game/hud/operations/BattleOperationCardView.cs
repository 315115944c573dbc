/// <summary>A move of a card that waits to be shown. It owns a copy of the card until a view takes it over.</summary>
public class BattleOperationCardView(BattleOperationCardViewCA ca) : Product(ca)
{
    public CardProperty? cardProperty;
    public int cardIndex = -1;
    public int handCardUniqueId;
    public BattleOperationFactory.CardViewAction action;
    public int shuffleNum;
    public int effectId;
    public BuffBase? buff;

    public void SetOperation(
        BattleOperationFactory.CardViewAction iAction, CardProperty? iCardProperty, int iCardIndex, int iHandCardUniqueId, int iShuffleNum, int effectId, BuffBase? buff)
    {
        action = iAction;
        cardProperty = iCardProperty;
        cardIndex = iCardIndex;
        handCardUniqueId = iHandCardUniqueId;
        shuffleNum = iShuffleNum;
        this.effectId = effectId;
        this.buff = buff;
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        cardProperty?.Recycle();
        cardProperty = null;
        buff = null;
        cardIndex = -1;
        action = BattleOperationFactory.CardViewAction.Null;
    }
}

/// <summary>The record that all moves of cards share; it has no properties.</summary>
public class BattleOperationCardViewCA : CABase;
