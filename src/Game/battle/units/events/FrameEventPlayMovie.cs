/// <summary>Shows a film over the battle.</summary>
public class FrameEventPlayMovie : FrameEventBase
{
    public new FrameEventPlayMovieCA ca = null!;

    public FrameEventPlayMovie(FrameEventPlayMovieCA ca) : base(ca) { }
}
