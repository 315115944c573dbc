/// <summary>The records of cards.</summary>
public class CardFactory : FactoryBase
{
    public CardProperty ProduceCardProperty(Card card) => null!;

    public CardProperty? CloneCardProperty(CardProperty? source) => null;
}
