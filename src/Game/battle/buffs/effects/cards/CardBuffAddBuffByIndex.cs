/// <summary>Gives a buff to the card in one place of the hand.</summary>
public class CardBuffAddBuffByIndex(CardBuffAddBuffByIndexCA ca) : CardBuffAddBuff(ca)
{
    public new CardBuffAddBuffByIndexCA ca = ca;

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
