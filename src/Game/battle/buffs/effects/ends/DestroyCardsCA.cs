/// <summary>From which piles cards go.</summary>
public abstract class DestroyCardsCA : BuffBaseCA
{
    public bool isIncludeHand;
    public bool isIncludeDeck;
    public bool isIncludeGrave;
}
