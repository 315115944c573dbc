namespace as3.flash.geom;

/// <summary>A multiplier and an offset for each colour channel.</summary>
public class ColorTransform(
    double redMultiplier = 1, double greenMultiplier = 1, double blueMultiplier = 1, double alphaMultiplier = 1,
    double redOffset = 0, double greenOffset = 0, double blueOffset = 0, double alphaOffset = 0)
{
    public double alphaMultiplier = alphaMultiplier;
    public double alphaOffset = alphaOffset;
    public double blueMultiplier = blueMultiplier;
    public double blueOffset = blueOffset;
    public uint color;
    public double greenMultiplier = greenMultiplier;
    public double greenOffset = greenOffset;
    public double redMultiplier = redMultiplier;
    public double redOffset = redOffset;
}
