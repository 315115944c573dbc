/// <summary>Makes new cards of its owner.</summary>
public class BuffCreateCard(BuffCreateCardCA ca) : BuffBase(ca)
{
    public new BuffCreateCardCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        var cards = Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.cardSystem;
        var isCustom = ca.source == "CustomData";
        var numSN = Formula.GetValueSNBySource(isCustom ? ca.customDataTag : ca.source, ca.rateFactorSN, snapshot!, isCustom, null, null);
        // InHandStart and InHandOver enclose the whole batch, so an early return between them
        // would leave the hand's start without its end.
        cards?.InHandStart();
        // Zero, a negative count or a side without cards makes nothing.
        for (var left = SafeMath.SafeNumberToInt(numSN); left > 0 && cards is not null; left--)
            if (Partner.Factory<CardFactory>().ProduceCard(ca.drawCardId.GetCA<SkillActiveCA>()!, owner) is { } card)
            {
                var held = Partner.Factory<CardFactory>().ProduceCardProperty(card);
                // The new card takes the level of the skill that cast this buff, and must have it
                // before it is dealt.
                held.property.SetAttributeBase(SafeMath.IntToSafeNumber(snapshot!.skillLv), "SkillLv", "Number");
                // A destination that is no name of the enum throws here.
                cards.DealNewCard(held, Enum.Parse<Enum_Cards.CardPositionType>(ca.destination), true);
            }
        cards?.InHandOver();
        OnEnd();
        return 0;
    }
}
