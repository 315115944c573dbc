/// <summary>Shuffles the deck of its holder's side.</summary>
public class BuffShuffleDeck(BuffShuffleDeckCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        CardPick.CardsOf(target)?.ShuffleCards(false);
        return 0;
    }
}
