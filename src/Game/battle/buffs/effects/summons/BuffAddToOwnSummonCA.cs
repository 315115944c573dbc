/// <summary>The record of a buff for creatures.</summary>
public class BuffAddToOwnSummonCA : BuffBaseCA
{
    public FactoryOrder buffId = new();
    public FactoryOrder unitId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(unitId);
        handler.AddId(buffId);
    }
}
