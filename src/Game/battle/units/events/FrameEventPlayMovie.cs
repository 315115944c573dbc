/// <summary>Shows a film over the battle.</summary>
public class FrameEventPlayMovie(FrameEventPlayMovieCA ca) : FrameEventBase(ca)
{
    /// <summary>
    /// Hides the base property to give the record its own type. The cast throws for any other
    /// record type, so FrameEventFactory.RegMods must keep registering this event together with
    /// FrameEventPlayMovieCA.
    /// </summary>
    public new FrameEventPlayMovieCA ca => (FrameEventPlayMovieCA)base.ca;

    public override void Excute(Snapshot snapshot, long xSN, long y_SN, long z_SN)
    {
        base.Excute(snapshot, xSN, y_SN, z_SN);
        // Without a VideoManager the call is skipped and the event still counts as run. The offset
        // is stored as a double and narrowed to a float only here.
        Partner.ManagerOrNone<VideoManager>()?.Play(
            ca.moviePath, null, false, true, ca.fadeInFrame, ca.fadeOutFrame, ca.duration, ca.pauseFrame, ca.pauseStartFrame, ca.layerType, (float)ca.yOffset);
    }
}

/// <summary>The record of a film over the battle.</summary>
public class FrameEventPlayMovieCA : FrameEventCA
{
    [Path("视频路径")] public string moviePath = "";
    [Property("游戏开始暂停帧数")] public int pauseStartFrame;
    [Property("游戏暂停帧数")] public int pauseFrame;
    [Property("淡入帧数")] public int fadeInFrame;
    [Property("播放持续时间")] public int duration;
    [Property("淡出帧数")] public int fadeOutFrame;
    /// <summary>
    /// The layer is kept as text. Taking the default from nameof makes the compiler catch a renamed
    /// enum member.
    /// </summary>
    [Choice<Enum_System.BattleMovieLayer>("播放层级")] public string layerType = nameof(Enum_System.BattleMovieLayer.MovieLayerBack);
    [Property("Y轴偏移|给最前遮罩使用")] public double yOffset;
}
