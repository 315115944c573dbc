/// <summary>Lifts a card to the top of the deck.</summary>
public class CardBuffTopById(CardBuffTopByIdCA ca) : BuffBase(ca)
{
    public new CardBuffTopByIdCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (ca.cardId.id > 0)
            CardPick.CardsOf(target)?.TopDeckCard(ca.cardId.id, ca.appearEffect.id);
        return 0;
    }
}
