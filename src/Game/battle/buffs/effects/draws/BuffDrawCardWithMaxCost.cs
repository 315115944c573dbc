/// <summary>Brings the dearest card of a pile.</summary>
public class BuffDrawCardWithMaxCost(BuffDrawCardWithMaxCostCA ca) : BuffDrawCardBase(ca)
{
    public new BuffDrawCardWithMaxCostCA ca = ca;

    protected override void DrawCard()
    {
        if (!Cards.IsHandCardNotFull(ca.isOverHandNum))
            return;
        var isFromDeck = ca.cardSource switch
        {
            "PrecedenceDeck" => Cards.deck.count > 0,
            "PrecedenceGraveyard" => Cards.graveyard.count == 0,
            "OnlyGraveyard" => false,
            _ => true,
        };
        if (isFromDeck)
            Cards.CheckDeck();
        var nodes = CardPick.From((isFromDeck ? Cards.deck : Cards.graveyard).first);
        if (nodes.Count == 0)
            return;
        var mostSN = nodes.Max(static node => node.item!.GetCostSN(true));
        nodes.RemoveAll(node => node.item!.GetCostSN(true) != mostSN);
        var chosen = nodes[ca.isRandom && nodes.Count > 1 ? CardPick.Draw(nodes.Count) : 0];
        chosen.Remove(false, false);
        DealCardToHand(chosen, isFromDeck ? Enum_Cards.CardViewState.SearchFromDeck : Enum_Cards.CardViewState.SearchFromGrave);
    }
}
