namespace as3.flash.geom;

/// <summary>The position and the colouring of a 2D object.</summary>
public class Transform
{
    public Matrix? matrix;
    public ColorTransform? colorTransform;
}
