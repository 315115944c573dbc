/// <summary>The record of what a unit does next.</summary>
public class BuffChangeActionCA : BuffBaseCA
{
    public FactoryOrder ActionId = new();
    public bool isForceChange;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(ActionId);
    }
}
