/// <summary>An effect with a picture of its own.</summary>
public class EffectViewBase : EffectBase
{
    public EffectViewBase(EffectCA ca) : base(ca) { }

    public virtual void SetRotation(float x, float y, float z) { }
}
