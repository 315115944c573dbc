/// <summary>The record of an effect that is a figure of bones, in the world or on a canvas.</summary>
public class SkelEffectCA : StyledEffectCA
{
    public string resUrl = "";
    public string aniName = "";
    public long aniTime_SN;

    /// <summary>How many frames it lasts when it doesn't loop.</summary>
    public int totalFrame;

    public bool isTurn;
    public int startFrame;

    /// <summary>Adds light to what lies behind.</summary>
    public bool useAdditive;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
