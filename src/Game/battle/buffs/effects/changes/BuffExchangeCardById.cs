/// <summary>Turns one card into that of another skill.</summary>
public class BuffExchangeCardById(BuffExchangeCardByIdCA ca) : BuffBase(ca)
{
    public new BuffExchangeCardByIdCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.destinationCardID.id > 0 && target is CardProperty { card: { owner: not null, skillCA: { } skill } } held && CardPick.CardsOf(target) is { } cards)
            cards.ExchangeCard(held, skill.id, ca.destinationCardID.id, ca.isDispelAll, true, false, ca.isChangeOrigin);
        return 0;
    }
}
