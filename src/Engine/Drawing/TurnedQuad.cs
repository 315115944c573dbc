using System.Numerics;

namespace Engine;

/// <summary>Draws a rotated quad with anti-aliased edges: they fade over one pixel.</summary>
internal static class TurnedQuad
{
    private static readonly byte[] Order = [0, 1, 2, 0, 2, 3, 0, 4, 5, 0, 5, 1, 1, 5, 6, 1, 6, 2, 2, 6, 7, 2, 7, 3, 3, 7, 4, 3, 4, 0];

    /// <summary>The size of a pixel at a position, in the list's units; 0 behind the camera.</summary>
    public static float PixelAt(in Matrix4x4 toPixels, Vector3 place)
    {
        var depth = toPixels.M14 * place.x + toPixels.M24 * place.y + toPixels.M34 * place.z + toPixels.M44;
        var scale = new Vector2(toPixels.M11, toPixels.M21).Length;
        return scale > 0 && depth > 0 ? depth / scale : 0;
    }

    /// <param name="corner">The lower left one.</param>
    /// <param name="pixel">From <see cref="PixelAt"/>.</param>
    public static void Draw(DrawList list, Vector3 corner, Vector3 across, Vector3 up, Rect part, uint color, uint dark, float pixel)
    {
        var (inX, inY) = (pixel / 2 / across.Length, pixel / 2 / up.Length);
        // A quad of one or two pixels consists only of edges.
        if (!(inX < 0.25f && inY < 0.25f))
            (inX, inY) = (0, 0);
        var corners = list.AddVertices(8, out var first);
        var clear = color & 0xffffff;
        for (var index = 0; index < 4; index++)
        {
            var (right, top) = (index >= 2 ? 1 : 0, index is 1 or 2 ? 1 : 0);
            var (x, y) = (right + (1 - 2 * right) * inX, top + (1 - 2 * top) * inY);
            corners[index] = new(corner + across * x + up * y, part.x + part.width * x, part.y + part.height * y, color, dark);
            var (outX, outY) = (right - (1 - 2 * right) * inX, top - (1 - 2 * top) * inY);
            corners[index + 4] = new(corner + across * outX + up * outY, part.x + part.width * right, part.y + part.height * top, clear, dark);
        }
        var order = list.AddIndices(Order.Length);
        for (var index = 0; index < order.Length; index++)
            order[index] = first + Order[index];
    }
}
