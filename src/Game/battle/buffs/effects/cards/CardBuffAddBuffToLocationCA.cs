/// <summary>The record of a buff for cards by where they lie.</summary>
public class CardBuffAddBuffToLocationCA : BuffBaseCA
{
    public bool isIncludeDeck;
    public bool isIncludeHand;
    public bool isIncludeGrave;
    public FactoryOrder buff = new();
}
