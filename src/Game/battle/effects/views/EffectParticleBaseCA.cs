/// <summary>The record of an effect of particles.</summary>
public class EffectParticleBaseCA : EffectCA
{
    /// <summary>The template with the particles.</summary>
    public string prefabUrl = "";

    /// <summary>After so many frames no more particles come; below 1 they stop by themselves.</summary>
    public int duration;

    public double scaleZ;
    public double randomScaleZ;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(prefabUrl);
    }
}
