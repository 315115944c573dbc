/// <summary>Takes cards of a certain cost out of the battle.</summary>
public class BuffDestroyCardByCost(BuffDestroyCardByCostCA ca) : BuffBase(ca)
{
    public new BuffDestroyCardByCostCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        Banish(cards.hand, ca.isIncludeHand, true);
        Banish(cards.deck, ca.isIncludeDeck, false);
        Banish(cards.graveyard, ca.isIncludeGrave, false);
        return 0;
    }

    private void Banish(LinkHead<CardProperty> pile, bool isIncluded, bool isInHand)
    {
        if (!isIncluded)
            return;
        var costSN = CardPick.CostOf(CardPick.Of(pile), ca.conditionType, ca.cost_SN);
        var left = ca.conditionType == "All" ? int.MaxValue : ca.count;
        foreach (var node in CardPick.From(pile.first))
        {
            if (left < 1)
                break;
            if (snapshot!.IsSourceCard(node) || !CardPick.HasExactCost(node.item!, ca.conditionType is "Greater" or "Less" or "All" ? ca.conditionType : "Equal", costSN))
                continue;
            node.item!.card?.Banished(isInHand);
            left--;
        }
    }
}
