/// <summary>Takes a buff from what is seen of a card.</summary>
public class CardViewBuffDispelBuffById(CardViewBuffDispelBuffByIdCA ca) : BuffBase(ca)
{
    public new CardViewBuffDispelBuffByIdCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (target is not CardProperty card)
            return 0;
        if (ca.isSyncLogic && card.Dispel(ca.buff.id, ca.dispelTime, ca.isTriggerDispelEffect) is > 0 and var levels)
            AddSnapshotValueSN(SafeMath.IntToSafeNumber(levels), "DispelLevel", "Number");
        card.Show(BattleOperationFactory.CardViewAction.DispelCardViewBuff, -1, this);
        return 0;
    }
}
