using System.Numerics;

namespace Engine;

/// <summary>What a graphic draws with: the triangle list of its canvas, and everything that the graphic inherits from its parents.</summary>
public sealed class CanvasPen
{
    public DrawList List { get; internal set; } = new();

    /// <summary>Transforms the graphic's local points to those of the list.</summary>
    public Matrix4x4 Place { get; internal set; }

    /// <summary>Transforms the list's points to pixels on the screen.</summary>
    public Matrix4x4 ToPixels { get; internal set; }

    /// <summary>The product of the opacities of the surrounding groups.</summary>
    public float Alpha { get; internal set; } = 1;

    public DrawMask? Mask { get; internal set; }

    public uint Tint(Color color) => Vertex.Pack(color.WithAlpha(color.a * Alpha));

    public void Use(Texture? texture, Graphic graphic) => List.Use(texture, graphic.Material, graphic.Values, Mask);

    /// <summary>Adds an axis-aligned rectangle.</summary>
    /// <param name="part">The texture coordinates, 0 to 1.</param>
    public void Quad(Rect area, Rect part, uint color)
    {
        var place = Place;
        var up = new Vector3(place.M21, place.M22, place.M23) * area.height;
        var lowerLeft = At(area.x, area.y);
        var lowerRight = At(area.Right, area.y);
        if ((up.x != 0 || lowerRight.y != lowerLeft.y) && TurnedQuad.PixelAt(ToPixels, lowerLeft) is > 0 and var pixel)
        {
            TurnedQuad.Draw(List, lowerLeft, lowerRight - lowerLeft, up, part, color, 0, pixel);
            return;
        }
        var corners = List.AddQuad();
        corners[0] = new(lowerLeft, part.x, part.y, color);
        corners[1] = new(lowerLeft + up, part.x, part.Top, color);
        corners[2] = new(lowerRight + up, part.Right, part.Top, color);
        corners[3] = new(lowerRight, part.Right, part.y, color);
    }

    public Vector3 At(float x, float y) => System.Numerics.Vector3.Transform(new(x, y, 0), Place);
}
