/// <summary>An effect that is a figure of bones.</summary>
public class SkelEffect : EffectViewBase
{
    public SkelEffect(SkelEffectCA ca) : base(ca) { }
}
