/// <summary>The record of a buff for what is seen.</summary>
public class CardViewBuffAddBuffByIdCA : BuffBaseCA
{
    public FactoryOrder buff = new();

    /// <summary>The card itself gets it, too.</summary>
    public bool isSyncLogic;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buff);
    }
}
