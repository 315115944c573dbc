/// <summary>The record of a card that another one replaces, each by its skill.</summary>
public class BuffChangeCardLastingCA : BuffSustainCA
{
    public FactoryOrder originalCardID = new();
    public FactoryOrder destinationCardID = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(destinationCardID);
    }
}
