/// <summary>The record of a card that becomes another.</summary>
public class BuffExchangeCardByIdCA : BuffBaseCA
{
    public FactoryOrder destinationCardID = new();
    public bool isDispelAll;
    public bool isChangeOrigin;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(destinationCardID);
    }
}
