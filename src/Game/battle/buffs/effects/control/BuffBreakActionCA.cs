/// <summary>The record of an interruption.</summary>
public class BuffBreakActionCA : BuffStrikeActionCA
{
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
    public FactoryOrder effectId = new();

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(effectId);
    }
}
