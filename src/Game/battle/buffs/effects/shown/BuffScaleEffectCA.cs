/// <summary>The record of something that grows.</summary>
public class BuffScaleEffectCA : BuffSustainCA
{
    public double initScale;
    public double scalePreFrame;

    /// <summary>The name under which the action finds the size at the end.</summary>
    public string tag = "";

    public FactoryOrder effectId = new();
    public string effectPointType = "";
    public double offsetX;
    public double offsetY;
    public int afterScaleFrame;
}
