using System.Numerics;

namespace Engine;

/// <summary>How a canvas is projected to the screen.</summary>
/// <param name="ToPicture">Transforms world points to clip space: -1 to 1 across and up.</param>
/// <param name="Area">The viewport on the screen, in pixels.</param>
internal readonly record struct CanvasView(Matrix4x4 ToPicture, Rect Area)
{
    /// <summary>Slightly less than 1, to allow for rounding errors; the difference is less than a pixel.</summary>
    private const float Edge = 0.999f;

    private static readonly (bool IsRight, bool IsTop)[] Corners = [(false, false), (true, false), (true, true), (false, true)];

    /// <summary>Transforms world points to pixels on the screen.</summary>
    public Matrix4x4 ToPixels { get; } = ToPicture * Matrix4x4.CreateScale(Area.width / 2, Area.height / 2, 1)
        * Matrix4x4.CreateTranslation(Area.Centre.x, Area.Centre.y, 0);

    /// <summary>Whether a rectangle of an object fills the whole viewport.</summary>
    public bool IsFilledBy(SceneObject thing, Rect area)
    {
        var toPicture = thing.ToWorld * ToPicture;
        foreach (var (isRight, isTop) in Corners)
        {
            var seen = System.Numerics.Vector4.Transform(new System.Numerics.Vector4(isRight ? area.Right : area.x, isTop ? area.Top : area.y, 0, 1), toPicture);
            if ((isRight ? seen.X : -seen.X) < Edge * seen.W || (isTop ? seen.Y : -seen.Y) < Edge * seen.W || seen.W <= 0)
                return false;
        }
        return true;
    }

    /// <summary>Converts a screen position to a point in an object's plane, in local units; none when the plane is seen edge-on.</summary>
    public Vector2? ToLocal(SceneObject thing, Vector2 screen)
    {
        // The projection of the point (x, y) gives two equations that are linear in x and y.
        var matrix = thing.ToWorld * ToPicture;
        var (px, py) = ((screen.x - Area.x) / Area.width * 2 - 1, (screen.y - Area.y) / Area.height * 2 - 1);
        var (a, b, e) = (matrix.M11 - px * matrix.M14, matrix.M21 - px * matrix.M24, px * matrix.M44 - matrix.M41);
        var (c, d, f) = (matrix.M12 - py * matrix.M14, matrix.M22 - py * matrix.M24, py * matrix.M44 - matrix.M42);
        var area = a * d - b * c;
        if (MathF.Abs(area) < 1e-24f)
            return null;
        var point = new Vector2((e * d - b * f) / area, (a * f - e * c) / area);
        return point.x * matrix.M14 + point.y * matrix.M24 + matrix.M44 > 0 ? point : null;
    }
}
