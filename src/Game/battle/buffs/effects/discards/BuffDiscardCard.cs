/// <summary>Discards random cards from the hand.</summary>
public class BuffDiscardCard(BuffDiscardCardCA ca) : BuffRecordDataBase(ca)
{
    private int _count;

    public new BuffDiscardCardCA ca => (BuffDiscardCardCA)base.ca;

    public override void CountSkillParam() => _count = SafeMath.SafeNumberToInt(snapshot?.GetSkillParamSN(ca.cardNumTag) ?? -1) is >= 1 and var tagged ? tagged : ca.cardNum;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards)
            Discard(cards);
        return 0;
    }

    protected virtual void Discard(CardSystem cards)
    {
        var chosen = CardPick.Of(cards.hand);
        if (_count < chosen.Count)
            chosen = DrawSome(chosen, _count);
        foreach (var card in CardPick.InPlace(chosen))
            DiscardOne(card);
        Note(chosen.Count);
    }

    /// <summary>Removes random cards from a list, and returns them in the order in which they were drawn.</summary>
    protected static List<CardProperty> DrawSome(List<CardProperty> from, int count)
    {
        var drawn = new List<CardProperty>();
        for (; count > 0 && from.Count > 0; count--)
        {
            var place = CardPick.Draw(from.Count);
            drawn.Add(from[place]);
            from.RemoveAt(place);
        }
        return drawn;
    }

    protected void DiscardOne(CardProperty card)
    {
        snapshot!.SetTargetCard(card.card, -1);
        AddToTarget();
        Throw(card);
    }

    /// <summary>Discards a card if it is still in the hand.</summary>
    protected void Throw(CardProperty card)
    {
        if (card.state == Enum_Cards.CardViewState.InHand)
            card.card!.Discard(ca.isToGraveyard, isSkill, false, ca.discardBuff.id > 0 ? ProduceNext(ca.discardBuff.id, target) : null);
    }

    protected void AddToTarget()
    {
        if (ca.buffId.id > 0)
            AddNext(ca.buffId.id, target);
    }

    protected void Note(int count) => RecordData(SafeMath.IntToSafeNumber(count), false);
}

/// <summary>The record of discarded cards.</summary>
public class BuffDiscardCardCA : BuffRecordDataBaseCA
{
    /// <summary>The cards move to the graveyard, otherwise back onto the deck.</summary>
    [Property("进入墓地", Except = BuffFactory.DiscardFromDeckByTag)] public bool isToGraveyard = true;

    [Reference<BuffFactory>("弃牌添加buff", Except = BuffFactory.DiscardFromDeckByTag)] public FactoryOrder discardBuff = new();
    [Property("数量", Except = BuffFactory.DiscardByIndex)] public int cardNum = 1;
    [Reference<BuffFactory>("目标添加buff", Except = BuffFactory.DiscardByIndex)] public FactoryOrder buffId = new();
    [Property("数量标签", For = BuffFactory.Discard)] public string cardNumTag = "";
}
