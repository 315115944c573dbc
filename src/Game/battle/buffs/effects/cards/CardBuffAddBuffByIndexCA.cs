/// <summary>The record of a buff for one place of the hand.</summary>
public class CardBuffAddBuffByIndexCA : BuffBaseCA
{
    /// <summary>From 0, or from -1, counted from the other end.</summary>
    public int handIndex;

    public FactoryOrder buffId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
