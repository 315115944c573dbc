/// <summary>The record of a film over the battle.</summary>
public class FrameEventPlayMovieCA : FrameEventCA
{
    public string moviePath = "";
    public int pauseStartFrame;
    public int pauseFrame;
    public int fadeInFrame;
    public int duration;
    public int fadeOutFrame;
    public string layerType = "";
    public double yOffset;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        // The film is named by a path and not by a record's id, so it goes through AddRes where
        // other records use AddId.
        handler.AddRes(moviePath);
    }
}
