using System.Numerics;

namespace Engine;

/// <summary>Draws a sprite whose corners keep their size while its sides and middle stretch.</summary>
public static class NineSlice
{
    /// <param name="border">The widths of the borders left, bottom, right and top in the area's units; they shrink when the area is too small.</param>
    public static void Draw(DrawList list, Sprite sprite, Rect area, Vector4 border, in Matrix4x4 matrix, uint color, uint dark = 0)
    {
        var wide = MathF.Min(1, area.width / MathF.Max(border.x + border.z, 1e-6f));
        var high = MathF.Min(1, area.height / MathF.Max(border.y + border.w, 1e-6f));
        var part = sprite.TextureArea;
        var (width, height) = (sprite.Texture.Width, sprite.Texture.Height);
        Span<float> x = [area.x, area.x + border.x * wide, area.Right - border.z * wide, area.Right];
        Span<float> y = [area.y, area.y + border.y * high, area.Top - border.w * high, area.Top];
        Span<float> u = [part.x, part.x + sprite.Border.x / width, part.Right - sprite.Border.z / width, part.Right];
        Span<float> v = [part.y, part.y + sprite.Border.y / height, part.Top - sprite.Border.w / height, part.Top];
        var corners = list.AddVertices(16, out var first);
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 4; column++)
                corners[row * 4 + column] = new(System.Numerics.Vector3.Transform(new(x[column], y[row], 0), matrix), u[column], v[row], color, dark);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                if (x[column + 1] <= x[column] || y[row + 1] <= y[row])
                    continue;
                var corner = first + (uint)(row * 4 + column);
                var order = list.AddIndices(6);
                order[0] = order[3] = corner;
                order[1] = corner + 4;
                order[2] = order[4] = corner + 5;
                order[5] = corner + 1;
            }
    }
}
