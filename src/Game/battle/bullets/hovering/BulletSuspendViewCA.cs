/// <summary>The record of how a hovering bullet looks.</summary>
public class BulletSuspendViewCA : CABase
{
    public double scale;
    public string sortOrder = "";
    public string resUrl = "";

    /// <summary>The picture is a template; otherwise it is a figure of bones.</summary>
    public bool isPrefab;

    public string aniName = "";
    public bool isLoop;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(resUrl);
    }
}
