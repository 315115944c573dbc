/// <summary>Gives a buff to some cards of the hand, any of them.</summary>
public class CardBuffAddBuffByRandom(CardBuffAddBuffByRandomCA ca) : CardBuffAddBuff(ca)
{
    public new CardBuffAddBuffByRandomCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is not { } cards || ca.count < 1)
            return 0;
        foreach (var card in Choose(CardPick.Of(cards.hand)))
            AddToCard(ca.buffId.id, card);
        return 0;
    }

    // Draws those who get it, or those who don't, whichever are fewer.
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
