/// <summary>Hits everybody in a rectangle.</summary>
public class FrameEventAttack : FrameEventBase
{
    public new FrameEventAttackCA ca = null!;

    public FrameEventAttack(FrameEventAttackCA ca) : base(ca) { }
}
