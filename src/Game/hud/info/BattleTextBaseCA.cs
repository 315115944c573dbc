/// <summary>The record of one picture of a floating number or word.</summary>
public class BattleTextBaseCA : CABase
{
    public string resStr = "";

    /// <summary>In pixels.</summary>
    public int width;
    public int height;
    public double scale;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resStr);
    }
}
