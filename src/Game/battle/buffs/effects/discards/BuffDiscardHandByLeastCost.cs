/// <summary>Discards the cheapest cards in the hand.</summary>
public class BuffDiscardHandByLeastCost(BuffDiscardHandByLeastCostCA ca) : BuffRecordDataBase(ca)
{
    private int _count;

    public new BuffDiscardHandByLeastCostCA ca => (BuffDiscardHandByLeastCostCA)base.ca;

    public override void CountSkillParam() => _count = SafeMath.SafeNumberToInt(snapshot?.GetSkillParamSN(ca.countType) ?? -1) is >= 1 and var tagged ? tagged : ca.count;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        var (left, gone, last) = (_count, 0, -1);
        do
        {
            last = gone;
            var hand = CardPick.Of(cards.hand);
            var leastSN = CardPick.CostOf(hand, "Min", 0);
            foreach (var card in CardPick.InPlace(hand))
            {
                if (card.GetCostSN(true) != leastSN)
                    continue;
                Discard(card);
                gone++;
                if (--left == 0)
                    break;
            }
        }
        // Stops when only cards are left that can't be discarded.
        while (ca.isEnough && left > 0 && gone > last && cards.hand.count > 0 && CardPick.Of(cards.hand).Exists(static card => card.card?.ca.isNotDiscard == false));
        RecordData(SafeMath.IntToSafeNumber(gone), false);
        return 0;
    }

    private void Discard(CardProperty card)
    {
        snapshot!.SetTargetCard(card.card, -1);
        if (ca.targetBuff.id > 0)
            AddNext(ca.targetBuff.id, target);
        if (card.state == Enum_Cards.CardViewState.InHand)
            card.card!.Discard(true, isSkill, false, ca.cardBuff.id > 0 ? ProduceNext(ca.cardBuff.id, target) : null);
    }
}

/// <summary>The record of a discard of the cheapest cards.</summary>
public class BuffDiscardHandByLeastCostCA : BuffRecordDataBaseCA
{
    [Property("数量")] public int count;
    [Property("数量标签")] public string countType = "";
    [Reference<BuffFactory>("卡牌添加buff")] public FactoryOrder cardBuff = new();
    [Reference<BuffFactory>("目标添加buff")] public FactoryOrder targetBuff = new();

    /// <summary>Continues with the next cheapest cards until enough are discarded.</summary>
    [Property("弃足数量")] public bool isEnough;
}
