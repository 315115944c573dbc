/// <summary>Lets the keyboard focus reach a card, so that Return plays it. The pointer drags the card instead.</summary>
public class CardKey : Button
{
    public override bool Takes(PointerKind kind) => false;
}
