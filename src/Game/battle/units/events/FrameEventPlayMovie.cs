/// <summary>Shows a film over the battle.</summary>
public class FrameEventPlayMovie : FrameEventBase
{
    public new FrameEventPlayMovieCA ca = null!;

    public FrameEventPlayMovie(FrameEventPlayMovieCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (FrameEventPlayMovieCA)base.ca;
    }

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        Partner.ManagerOrNone<VideoManager>()?.Play(
            ca.moviePath, null, false, true, ca.fadeInFrame, ca.fadeOutFrame, ca.duration, ca.pauseFrame, ca.pauseStartFrame, ca.layerType, (float)ca.yOffset);
    }
}
