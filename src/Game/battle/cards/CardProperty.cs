/// <summary>One card of a side in this battle.</summary>
public class CardProperty : Product
{
    public Card? card;
    public int cardUniqueId;

    public CardProperty(CABase ca) : base(ca) { }

    public Property property { get; } = new();
}
