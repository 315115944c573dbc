/// <summary>Ends a card as soon as it is in the hand.</summary>
public class BuffDestroyCardInHand(BuffDestroyCardInHandCA ca) : BuffSustain(ca, "DestroyCardInHand")
{
    public new BuffDestroyCardInHandCA ca = ca;
}
