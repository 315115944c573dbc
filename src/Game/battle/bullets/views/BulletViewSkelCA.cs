/// <summary>The record of a bullet that is a figure of bones.</summary>
public class BulletViewSkelCA : BulletViewCA
{
    public string resUrl = "";
    public string aniName = "";
    public bool isLoop;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
