/// <summary>An effect that is one picture.</summary>
public class SpriteEffect : EffectViewBase
{
    public SpriteEffect(EffectCA ca) : base(ca) { }
}
