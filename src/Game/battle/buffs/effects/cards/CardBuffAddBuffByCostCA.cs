/// <summary>The record of a buff for cards by their cost.</summary>
public class CardBuffAddBuffByCostCA : BuffBaseCA
{
    public string source = "";
    public string condition = "";
    public long cost_SN;
    public FactoryOrder buffId = new();
    public bool isOnlyOne;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
