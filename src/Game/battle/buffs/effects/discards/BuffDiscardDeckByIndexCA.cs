/// <summary>The record of a place in the deck.</summary>
public class BuffDiscardDeckByIndexCA : BuffRecordDataBaseCA
{
    /// <summary>From 1, counted from the top, or from -1, counted from the bottom.</summary>
    public int deckIndex;

    public int cardNum;
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
