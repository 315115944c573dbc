/// <summary>The base of buffs that give another buff to cards.</summary>
public abstract class CardBuffAddBuff(BuffBaseCA ca) : BuffBase(ca)
{
    /// <summary>Gives a buff to a card, and makes that card the action's target.</summary>
    protected void AddToCard(int buffId, CardProperty card)
    {
        snapshot!.SetTargetCard(card.card, -1);
        if (_buffFactory.Produce(buffId, owner, snapshot, action, card, default, false, from, fromUnitSID) is { } next)
            card.AddBuff(next);
    }
}

/// <summary>Gives a buff to cards of a certain cost.</summary>
public class CardBuffAddBuffByCost(CardBuffAddBuffByCostCA ca) : BuffBase(ca)
{
    public new CardBuffAddBuffByCostCA ca => (CardBuffAddBuffByCostCA)base.ca;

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

/// <summary>The record of a buff for cards by their cost.</summary>
public class CardBuffAddBuffByCostCA : BuffBaseCA
{
    [Choice<Enum_Cards.CardPositionType>("来源")] public string source = nameof(Enum_Cards.CardPositionType.Deck);
    [Choice<Enum_Buff.Condition>("条件")] public string condition = nameof(Enum_Buff.Condition.Max);
    [Property("比较费用")] public long cost_SN;
    [Property("仅一张")] public bool isOnlyOne = true;
    [BuffOf("buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();
}

/// <summary>Gives a buff to the card at one position in the hand.</summary>
public class CardBuffAddBuffByIndex(CardBuffAddBuffByIndexCA ca) : CardBuffAddBuff(ca)
{
    public new CardBuffAddBuffByIndexCA ca => (CardBuffAddBuffByIndexCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards)
            return 0;
        var hand = CardPick.Of(cards.hand);
        var place = ca.handIndex < 0 ? ca.handIndex + hand.Count : ca.handIndex;
        if (hand.Find(card => card.handIndexLogical == place) is { } found)
            AddToCard(ca.buffId.id, found);
        return 0;
    }
}

/// <summary>The record of a buff for one position in the hand.</summary>
public class CardBuffAddBuffByIndexCA : BuffBaseCA
{
    /// <summary>The index from 0, or from -1 for the last card backwards.</summary>
    [Heading("手牌序列号从左往右-1至-6")]
    [Heading("或者从右往左0至5")]
    [Property("手牌位置")] public int handIndex;

    [BuffOf("buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();
}

/// <summary>Gives a buff to random cards in the hand.</summary>
public class CardBuffAddBuffByRandom(CardBuffAddBuffByRandomCA ca) : CardBuffAddBuff(ca)
{
    public new CardBuffAddBuffByRandomCA ca => (CardBuffAddBuffByRandomCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards || ca.count < 1)
            return 0;
        foreach (var card in Choose(CardPick.Of(cards.hand)))
            AddToCard(ca.buffId.id, card);
        return 0;
    }

    // Draws the cards that get the buff, or those that don't, whichever are fewer.
    private List<CardProperty> Choose(List<CardProperty> hand)
    {
        var rest = hand.Count - ca.count;
        if (rest <= 0)
            return hand;
        var places = Enumerable.Range(0, hand.Count).ToArray();
        var open = hand.Count;
        for (var draws = Math.Min(rest, ca.count); draws > 0; draws--)
        {
            var place = CardPick.Draw(open--);
            (places[place], places[open]) = (places[open], places[place]);
        }
        var chosen = rest >= ca.count ? places[^ca.count..] : places[..ca.count];
        return hand.FindAll(card => chosen.Contains(card.handIndexLogical));
    }
}

/// <summary>The record of a buff for random cards in the hand.</summary>
public class CardBuffAddBuffByRandomCA : BuffBaseCA
{
    [Heading("手牌数量上限6")]
    [Property("数量")] public int count = 1;

    [BuffOf("buff", BuffFactory.Group.OfCard | BuffFactory.Group.General)] public FactoryOrder buffId = new();
}

/// <summary>Gives a buff to all of its owner's cards in some piles.</summary>
public class CardBuffAddBuffToLocation(CardBuffAddBuffToLocationCA ca) : BuffBase(ca)
{
    public new CardBuffAddBuffToLocationCA ca => (CardBuffAddBuffToLocationCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(owner) is not { } cards || ca.buff.id < 1)
            return 0;
        foreach (var (pile, isIncluded) in new[] { (cards.deck, ca.isIncludeDeck), (cards.hand, ca.isIncludeHand), (cards.graveyard, ca.isIncludeGrave) })
            if (isIncluded)
                foreach (var card in CardPick.Of(pile).FindAll(card => card.card?.owner == owner))
                    if (ProduceNext(ca.buff.id, target) is { } next)
                        card.AddBuff(next);
        return 0;
    }
}

/// <summary>The record of a buff for the cards of some piles.</summary>
public class CardBuffAddBuffToLocationCA : BuffBaseCA
{
    [Property("包含牌库")] public bool isIncludeDeck = true;
    [Property("包含手牌")] public bool isIncludeHand = true;
    [Property("包含墓地")] public bool isIncludeGrave = true;
    [Reference<BuffFactory>("buff")] public FactoryOrder buff = new();
}
