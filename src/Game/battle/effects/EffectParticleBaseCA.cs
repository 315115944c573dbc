/// <summary>The record of an effect of particles.</summary>
public class EffectParticleBaseCA : EffectCA
{
    public string prefabUrl = "";
    public int duration;
}
