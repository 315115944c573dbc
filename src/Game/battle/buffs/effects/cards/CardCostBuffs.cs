/// <summary>Locks a card's cost.</summary>
public class CardBuffLockCost(CardBuffLockCostCA ca) : BuffSustain(ca, "LockCardCost")
{
    public new CardBuffLockCostCA ca => (CardBuffLockCostCA)base.ca;
}

/// <summary>The record of a locked cost.</summary>
public class CardBuffLockCostCA : BuffSustainCA
{
    [Property("锁定费用")] public long lockCost_SN;
}

/// <summary>Changes the cost of the card that holds it.</summary>
public class CardBuffSetCost(CardBuffSetCostCA ca) : BuffBase(ca)
{
    public new CardBuffSetCostCA ca => (CardBuffSetCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        (target as CardProperty)?.AddCostSN(ca.cost_SN, ca.isTempCost);
        return 0;
    }
}

/// <summary>The record of a changed cost.</summary>
public class CardBuffSetCostCA : BuffBaseCA
{
    [Heading("负值减少费用,反之增加")]
    [Property("费用")] public long cost_SN;

    /// <summary>Lasts only until the card leaves the hand.</summary>
    [Property("临时费用")] public bool isTempCost = true;
}

/// <summary>Keeps one card in the hand and discards the others.</summary>
public class CardBuffReserveCardByCost(CardBuffReserveCardByCostCA ca) : BuffBase(ca)
{
    public new CardBuffReserveCardByCostCA ca => (CardBuffReserveCardByCostCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        var hand = CardPick.Of(cards.hand);
        var playable = hand.FindAll(static card => card.card?.ca.color != "Black");
        var costSN = ca.condition is "Max" or "Min" ? CardPick.CostOf(playable, ca.condition, 0) : ca.cost_SN;
        var candidates = playable.FindAll(card => CardPick.HasExactCost(card, ca.condition, costSN));
        var discarded = hand.FindAll(card => !candidates.Contains(card));
        // Always draws a random number, so that the battle's generator stays in sync.
        var kept = CardPick.Draw(candidates.Count);
        if (candidates.Count > 0)
            candidates.RemoveAt(kept);
        discarded.AddRange(candidates);
        foreach (var card in CardPick.InPlace(discarded))
        {
            card.card?.Discard(ca.isToGrave, isSkill, false, null);
            if (ca.buffId.id > 0)
                AddNext(ca.buffId.id, target);
        }
        return 0;
    }
}

/// <summary>The record of a buff that keeps one card in the hand.</summary>
public class CardBuffReserveCardByCostCA : BuffBaseCA
{
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Property("比较费用")] public long cost_SN;
    [Property("进入墓地")] public bool isToGrave = true;

    [Heading("每弃牌一次,目标添加一次buff")]
    [BuffOf("buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();
}
