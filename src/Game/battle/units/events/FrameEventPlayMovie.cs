/// <summary>Shows a film over the battle.</summary>
public class FrameEventPlayMovie(FrameEventPlayMovieCA ca) : FrameEventBase(ca)
{
    public new FrameEventPlayMovieCA ca => (FrameEventPlayMovieCA)base.ca;

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        Partner.ManagerOrNone<VideoManager>()?.Play(
            ca.moviePath, null, false, true, ca.fadeInFrame, ca.fadeOutFrame, ca.duration, ca.pauseFrame, ca.pauseStartFrame, ca.layerType, (float)ca.yOffset);
    }
}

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
        handler.AddRes(moviePath);
    }
}
