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
        BattleOperationFactory.CardViewAction action, CardProperty? cardProperty, int cardIndex, int handCardUniqueId, int shuffleNum, int effectId, BuffBase? buff)
    {
        this.action = action;
        this.cardProperty = cardProperty;
        this.cardIndex = cardIndex;
        this.handCardUniqueId = handCardUniqueId;
        this.shuffleNum = shuffleNum;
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
