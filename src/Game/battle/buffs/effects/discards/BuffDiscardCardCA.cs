/// <summary>The record of cards that are thrown away.</summary>
public class BuffDiscardCardCA : BuffRecordDataBaseCA
{
    public int cardNum;
    public string cardNumTag = "";

    /// <summary>Otherwise they go back onto the deck.</summary>
    public bool isToGraveyard = true;

    public FactoryOrder buffId = new();
    public FactoryOrder discardBuff = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
        handler.AddId(discardBuff);
    }
}
