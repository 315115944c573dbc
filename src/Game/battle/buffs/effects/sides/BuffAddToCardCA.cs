/// <summary>The record of a buff for a card.</summary>
public class BuffAddToCardCA : BuffBaseCA
{
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
