/// <summary>The record of the end of a card in the hand.</summary>
public class BuffDestroyCardInHandCA : BuffSustainCA
{
    public bool isDeadDontDestroy;
}
