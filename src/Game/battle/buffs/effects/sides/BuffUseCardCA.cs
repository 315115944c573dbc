/// <summary>The record of cards that play themselves.</summary>
public class BuffUseCardCA : BuffBaseCA
{
    public bool isContainDeck;
    public bool isContainHand;
}
