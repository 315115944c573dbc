/// <summary>The record of what a bullet leaves behind.</summary>
public class TrailEffectCA : EffectParticleBaseCA
{
    /// <summary>How many steps the trail still grows after its bullet has gone.</summary>
    public int keepFrameAfterHit;
}
