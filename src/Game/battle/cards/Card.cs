/// <summary>What a card does.</summary>
public class Card : Product
{
    public CardProperty? cardProperty;

    public Card(CABase ca) : base(ca) { }
}
