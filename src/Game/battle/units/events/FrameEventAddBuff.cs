/// <summary>Gives a buff to the targets of the action.</summary>
public class FrameEventAddBuff : FrameEventBase
{
    public new FrameEventAddBuffCA ca = null!;

    public FrameEventAddBuff(FrameEventAddBuffCA ca) : base(ca) { }
}
