/// <summary>The record of an afterimage.</summary>
public class GhostEffectCA : EffectCA
{
    public int duration;
    public int maskColorR;
    public int maskColorG;
    public int maskColorB;

    /// <summary>How much of the picture the mask's colour takes.</summary>
    public double textureFade;

    public double alpha;

    /// <summary>Another way to draw it; without one the mask's colour lies over the picture.</summary>
    public string shaderPath = "";

    public float colorR;
    public float colorG;
    public float colorB;

    public override void Init()
    {
        base.Init();
        (colorR, colorG, colorB) = (maskColorR / 255f, maskColorG / 255f, maskColorB / 255f);
    }

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddRes(shaderPath);
    }
}
