/// <summary>Gives a buff to cards of a certain cost.</summary>
public class CardBuffAddBuffByCost(CardBuffAddBuffByCostCA ca) : BuffBase(ca)
{
    public new CardBuffAddBuffByCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } side || ca.buffId.id < 1)
            return 0;
        var cards = CardPick.Of(ca.source switch { "Deck" => side.deck, "Grave" => side.graveyard, _ => side.hand });
        var costSN = CardPick.CostOf(cards, ca.condition, ca.cost_SN);
        foreach (var card in cards.FindAll(card => CardPick.HasExactCost(card, ca.condition, costSN)))
        {
            AddNext(ca.buffId.id, card);
            if (ca.isOnlyOne)
                break;
        }
        return 0;
    }
}
