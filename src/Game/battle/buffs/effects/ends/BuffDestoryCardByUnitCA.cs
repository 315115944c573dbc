/// <summary>The record of one unit's cards.</summary>
public class BuffDestoryCardByUnitCA : BuffBaseCA
{
    public bool isIncludeHand;
    public bool isIncludeDeck;
    public bool isIncludeGrave;
    public FactoryOrder unitId = new();
}
