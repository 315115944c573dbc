/// <summary>A picture of a unit that stays where it was and fades.</summary>
public class GhostEffect : EffectViewBase
{
    public new GhostEffectCA ca = null!;

    public GhostEffect(GhostEffectCA ca) : base(ca) { }

    public void SetMultiple(int multiple) { }
}
