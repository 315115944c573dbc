/// <summary>An effect of particles.</summary>
public class EffectParticleBase : EffectViewBase
{
    public EffectParticleBase(EffectParticleBaseCA ca) : base(ca) { }

    public void SetTotalFrame(int totalFrame) { }

    /// <summary>
    /// Takes one scale for both axes, where SkelEffect takes x and y apart, so the two are not
    /// interchangeable.
    /// </summary>
    public void SetScaleTween(int startFrame, int endFrame, float startScale, float endScale) { }

    public virtual void PlayParticle() { }

    public virtual void StopParticle() { }
}
