namespace Engine;

/// <summary>Draws a ribbon that faces the camera along points with a width and a colour each.</summary>
internal static class Ribbon
{
    // Has a transparent texel on either side, so that the ribbon's edges are smooth.
    private static Texture? _soft;

    public static Texture Soft => Alive(_soft) ? _soft : _soft = MakeSoft();

    /// <summary>A point of the ribbon; <paramref name="U"/> is the texture coordinate along it.</summary>
    public record struct Point(Vector3 Position, float Width, uint Color, float U);

    public static void Draw(DrawList list, ReadOnlySpan<Point> points, Rect textureArea, uint dark)
    {
        if (points.Length < 2)
            return;
        var corners = list.AddVertices(points.Length * 2, out var first);
        for (var index = 0; index < points.Length; index++)
        {
            var point = points[index];
            var before = Along(points, index - 1);
            var after = Along(points, index);
            var towards = ToCamera(point.Position);
            var side = Vector3.Cross(towards, (before + after).Normalized).Normalized;
            // At a bend, the vertices must be further apart to keep the ribbon's width.
            var bend = Vector3.Dot(side, Vector3.Cross(towards, after == Vector3.Zero ? before : after).Normalized);
            var reach = side * (point.Width / 2 / MathF.Max(bend, 0.5f));
            var u = textureArea.x + point.U * textureArea.width;
            corners[index * 2] = new(point.Position + reach, u, textureArea.Top, point.Color, dark);
            corners[index * 2 + 1] = new(point.Position - reach, u, textureArea.y, point.Color, dark);
        }
        for (var index = 0u; index < points.Length - 1; index++)
        {
            var corner = first + index * 2;
            var order = list.AddIndices(6);
            order[0] = corner;
            order[1] = order[3] = corner + 1;
            order[2] = order[4] = corner + 2;
            order[5] = corner + 3;
        }
    }

    private static Texture MakeSoft()
    {
        var pixels = new byte[32 * 4];
        pixels.AsSpan(4, 30 * 4).Fill(255);
        return new(1, 32, pixels, "Band") { KeepsPixels = true };
    }

    private static Vector3 Along(ReadOnlySpan<Point> points, int index) =>
        index < 0 || index >= points.Length - 1 ? Vector3.Zero : (points[index + 1].Position - points[index].Position).Normalized;

    private static Vector3 ToCamera(Vector3 point) => Camera.Drawing switch
    {
        null => new(0, 0, -1),
        { IsOrthographic: true } camera => -camera.Owner.Forward,
        var camera => (camera.Owner.Position - point).Normalized,
    };
}
