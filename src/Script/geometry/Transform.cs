namespace as3.flash.geom;

/// <summary>How something lies on the plane and how it is coloured.</summary>
public class Transform
{
    public Matrix? matrix;
    public ColorTransform? colorTransform;
}
