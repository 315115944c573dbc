/// <summary>Charges a card: it becomes the next one of its chain.</summary>
public class CardBuffCharge(CardBuffChargeCA ca) : BuffBase(ca)
{
    public new CardBuffChargeCA ca = ca;

    private int _chargeTime;

    public override void SetSnapshot(Snapshot? snapshot)
    {
        base.SetSnapshot(snapshot);
        var isCustom = ca.source == "CustomData";
        _chargeTime = snapshot is null ? 0
            : Math.Max(0, SafeMath.SafeNumberToInt(Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, ca.rateFactorSN, snapshot, isCustom, null, null)));
    }

    public override int OnStart(IBuffSystem target)
    {
        this.target = target;
        if (target is not CardProperty { card: CardCharge card } held || card.ca is not CardChargeCA { chargeSkillId.id: > 0 } record)
            return 0;
        var (steps, last) = (0, -1);
        for (CardChargeCA? at = record; steps < _chargeTime && at?.chargeSkillId.GetCA<SkillActiveCA>() is { } skill; steps++)
        {
            last = skill.id;
            at = skill.cardID.GetCA<CardCA>() as CardChargeCA;
        }
        eventManager.Broadcast(Enum_Event.CardCharge, held, steps);
        if (steps > 0)
            held.ChangeCard(last, card.owner, false, false);
        return 0;
    }
}
