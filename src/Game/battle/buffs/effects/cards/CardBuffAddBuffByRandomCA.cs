/// <summary>The record of a buff for some cards.</summary>
public class CardBuffAddBuffByRandomCA : BuffBaseCA
{
    public int count;
    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
