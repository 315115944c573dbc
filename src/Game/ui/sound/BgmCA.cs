/// <summary>The record of a piece of music; an intro plays once before it.</summary>
public class BgmCA : SoundCA
{
    public string introUrl = "";

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(introUrl);
    }
}
