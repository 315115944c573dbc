/// <summary>Removes cards of a certain cost from the battle.</summary>
public class BuffDestroyCardByCost(BuffDestroyCardByCostCA ca) : DestroyCards(ca)
{
    public new BuffDestroyCardByCostCA ca => (BuffDestroyCardByCostCA)base.ca;

    protected override void Banish(LinkHead<CardProperty> pile, bool isInHand)
    {
        var costSN = CardPick.CostOf(CardPick.Of(pile), ca.conditionType, ca.cost_SN);
        var left = ca.conditionType == "All" ? int.MaxValue : ca.count;
        foreach (var node in CardPick.InPlace(CardPick.From(pile.first)))
        {
            if (left == 0)
                break;
            if (snapshot!.IsSourceCard(node) || !CardPick.HasExactCost(node.item!, ca.conditionType is "Greater" or "Less" or "All" ? ca.conditionType : "Equal", costSN))
                continue;
            node.item!.card?.Banished(isInHand);
            left--;
        }
    }
}

/// <summary>The record of a buff that removes cards by their cost.</summary>
public class BuffDestroyCardByCostCA : DestroyCardsCA
{
    [Choice<Enum_Buff.Condition>("条件")] public string conditionType = nameof(Enum_Buff.Condition.Max);
    [Property("比较费用")] public long cost_SN = 10000;

    /// <summary>The maximum number of cards to remove from each pile; negative for all.</summary>
    [Property("数量")] public int count = 1;
}
