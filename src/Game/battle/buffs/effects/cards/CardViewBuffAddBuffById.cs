/// <summary>Gives a buff to what is seen of a card.</summary>
public class CardViewBuffAddBuffById(CardViewBuffAddBuffByIdCA ca) : BuffBase(ca)
{
    public new CardViewBuffAddBuffByIdCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not CardProperty card)
            return 0;
        if (ca.isSyncLogic)
            AddNext(ca.buff.id, card);
        // Nobody would see it on the other side.
        if (card.IsSeen && ProduceNext(ca.buff.id, card) is { } next)
            card.Show(BattleOperationFactory.CardViewAction.AddCardViewBuff, -1, next);
        return 0;
    }
}
