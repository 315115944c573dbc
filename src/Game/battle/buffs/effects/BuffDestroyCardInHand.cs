/// <summary>Ends a card as soon as it is in the hand.</summary>
public class BuffDestroyCardInHand(BuffDestroyCardInHandCA ca) : BuffSustain(ca)
{
    public new BuffDestroyCardInHandCA ca = ca;
}
