using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>Draws each letter once for a size and weight and keeps the pictures together on a few textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024;
    private const int MostPages = 8;
    private const int Gap = 1;

    private readonly record struct Kind(Rune Letter, bool Bold, float Size, float Outline);

    private static readonly Dictionary<Kind, Glyph> Glyphs = [];
    private static readonly List<Texture> Pages = [];
    private static int x, y, rowHeight;

    /// <summary>Grows when all pictures were dropped to make room.</summary>
    public static int Version { get; private set; }

    /// <param name="size">The type size in pixels.</param>
    /// <param name="outline">The width in pixels of the line around the letter; 0 draws the letter itself.</param>
    public static Glyph Get(Rune letter, bool bold, float size, float outline)
    {
        var kind = new Kind(letter, bold, size, outline);
        if (!Glyphs.TryGetValue(kind, out var glyph))
            Glyphs[kind] = glyph = Make(kind);
        return glyph;
    }

    private static Glyph Make(Kind kind)
    {
        using var font = new SKFont(Fonts.Face(kind.Letter, kind.Bold), kind.Size) { Hinting = SKFontHinting.None, Subpixel = true };
        using var path = font.GetGlyphPath(font.GetGlyph(kind.Letter.Value));
        if (path is null || path.IsEmpty)
            return default;
        var bounds = path.TightBounds;
        bounds.Inflate(kind.Outline + 1, kind.Outline + 1);
        var (left, top) = ((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top));
        var (width, height) = ((int)MathF.Ceiling(bounds.Right) - left, (int)MathF.Ceiling(bounds.Bottom) - top);
        if (width > PageSize || height > PageSize)
            return default;
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
        {
            if (kind.Outline > 0)
                (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, kind.Outline * 2, SKStrokeJoin.Round);
            canvas.Clear();
            canvas.Translate(-left, -top);
            canvas.DrawPath(path, paint);
        }
        var page = Place(width, height);
        Copy(picture.GetPixelSpan(), picture.RowBytes, page, width, height);
        var part = new Rect((float)x / PageSize, (float)y / PageSize, (float)width / PageSize, (float)height / PageSize);
        x += width + Gap;
        return new(page, part, new(left, -(top + height), width, height));
    }

    // Letters stand in rows; a full page stays as it is and the next begins.
    private static Texture Place(int width, int height)
    {
        if (x + width > PageSize)
            (x, y, rowHeight) = (0, y + rowHeight + Gap, 0);
        if (Pages.Count == 0 || y + height > PageSize)
        {
            if (Pages.Count == MostPages)
                DropAll();
            Pages.Add(new(PageSize, PageSize, new byte[PageSize * PageSize * 4], "Letters") { KeepsPixels = true });
            (x, y, rowHeight) = (0, 0, 0);
        }
        rowHeight = Math.Max(rowHeight, height);
        return Pages[^1];
    }

    private static void Copy(ReadOnlySpan<byte> from, int rowBytes, Texture page, int width, int height)
    {
        for (var row = 0; row < height; row++)
            from.Slice((height - 1 - row) * rowBytes, width * 4).CopyTo(page.Pixels.AsSpan(((y + row) * PageSize + x) * 4));
        page.ChangeRows(y, height);
    }

    private static void DropAll()
    {
        foreach (var page in Pages)
            page.Unload();
        Pages.Clear();
        Glyphs.Clear();
        Version++;
    }
}
