/// <summary>Gives a buff to whoever acts.</summary>
public class FrameEventAddBuffToSelf : FrameEventBase
{
    public new FrameEventAddBuffToSelfCA ca = null!;

    public FrameEventAddBuffToSelf(FrameEventAddBuffToSelfCA ca) : base(ca) { }
}
