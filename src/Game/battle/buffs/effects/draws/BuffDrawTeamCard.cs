/// <summary>Puts one of its holder's tactics into the deck.</summary>
public class BuffDrawTeamCard(BuffDrawTeamCardCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (CardPick.CardsOf(target) is { } cards && CardPick.From(cards.teamCardLink.first).Find(node => node.item!.card?.owner == target) is { } node)
        {
            node.Remove(false, false);
            cards.DealCard(node, Enum_Cards.CardViewState.CreateToDeck, true, false);
        }
        return 0;
    }
}
