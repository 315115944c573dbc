/// <summary>The record of new cards: of which skill, how many, and where they go.</summary>
public class BuffCreateCardCA : BuffBaseCA
{
    public string destination = "";
    public string source = "";
    public string customDataTag = "";
    public long rateFactorSN;
    public FactoryOrder drawCardId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(drawCardId);
    }
}
