/// <summary>The record of a choice from the deck.</summary>
public class BuffChooseDeckCardCA : BuffBaseCA
{
    public int cardNum;
    public string cardNumTag = "";
}
