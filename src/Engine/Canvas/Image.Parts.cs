namespace Engine;

public sealed partial class Image
{
    private Rect Cut(Rect whole) => FillFrom switch
    {
        ImageSide.Left => whole with { width = whole.width * _fillAmount },
        ImageSide.Bottom => whole with { height = whole.height * _fillAmount },
        ImageSide.Right => new(whole.Right - whole.width * _fillAmount, whole.y, whole.width * _fillAmount, whole.height),
        _ => new(whole.x, whole.Top - whole.height * _fillAmount, whole.width, whole.height * _fillAmount),
    };

    private static void PaintTiles(CanvasPen pen, Sprite sprite, Rect area, uint color)
    {
        var (size, part) = (sprite.Size, sprite.TextureArea);
        for (var y = 0f; y < area.height; y += size.y)
            for (var x = 0f; x < area.width; x += size.x)
            {
                var (width, height) = (MathF.Min(size.x, area.width - x), MathF.Min(size.y, area.height - y));
                pen.Quad(new(area.x + x, area.y + y, width, height), new(part.x, part.y, part.width * width / size.x, part.height * height / size.y), color);
            }
    }

    // Follows the border from the middle of one side, over the corners, to the end of the filled part.
    private void PaintRadial(CanvasPen pen, Rect area, Rect part, uint color)
    {
        if (_fillAmount <= 0)
            return;
        var start = FillFrom switch { ImageSide.Left => 0.75f, ImageSide.Bottom => 0.5f, ImageSide.Right => 0.25f, _ => 0 };
        Span<float> turns = stackalloc float[6];
        var count = 0;
        turns[count++] = 0;
        for (var corner = 0.125f; corner < 1; corner += 0.25f)
            if (corner < _fillAmount)
                turns[count++] = corner;
        turns[count++] = _fillAmount;
        var corners = pen.List.AddVertices(count + 1, out var first);
        corners[0] = At(pen, area, part, new(0.5f, 0.5f), color);
        for (var index = 0; index < count; index++)
            corners[index + 1] = At(pen, area, part, OnBorder(start + (FillsClockwise ? turns[index] : -turns[index])), color);
        var order = pen.List.AddIndices((count - 1) * 3);
        for (var index = 0; index < count - 1; index++)
        {
            order[index * 3] = first;
            order[index * 3 + 1] = first + (uint)index + 1;
            order[index * 3 + 2] = first + (uint)index + 2;
        }
    }

    private static Vertex At(CanvasPen pen, Rect area, Rect part, Vector2 share, uint color) => new(
        pen.At(area.x + area.width * share.x, area.y + area.height * share.y), part.x + part.width * share.x, part.y + part.height * share.y, color);

    // A turn of 0 is the middle of the upper side, a quarter the middle of the right one.
    private static Vector2 OnBorder(float turn)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        var reach = 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        return new(0.5f + sin * reach, 0.5f + cos * reach);
    }
}
