/// <summary>The record of an afterimage.</summary>
public class GhostEffectCA : EffectCA
{
    public int duration;
    public int maskColorR;
    public int maskColorG;
    public int maskColorB;
    public double textureFade;
    public double alpha;
    public string shaderPath = "";
    public float colorR;
    public float colorG;
    public float colorB;
}
