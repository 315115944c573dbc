using SkiaSharp;

namespace Engine;

/// <summary>Caches rasterised glyphs on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024;
    private const int MaxPages = 12;
    private const int Gap = 1;

    private static readonly Dictionary<(bool Bold, float Size, float Outline), GlyphSheet> Sheets = [];
    private static Texture? _page;
    private static int _pages;
    private static int _x, _y, _rowHeight;

    /// <param name="size">The type size in pixels.</param>
    /// <param name="outline">The width in pixels of the outline around the glyphs; 0 draws the glyphs themselves.</param>
    public static GlyphSheet Sheet(bool bold, float size, float outline)
    {
        if (!Sheets.TryGetValue((bold, size, outline), out var sheet))
            Sheets[(bold, size, outline)] = sheet = new(bold, size, outline);
        return sheet;
    }

    /// <summary>Copies a glyph's image into free space on a texture.</summary>
    /// <param name="left">The offset of the image's left side from the glyph's origin.</param>
    /// <param name="top">The offset of its upper side from the baseline, downwards.</param>
    public static Glyph Add(SKBitmap picture, int left, int top)
    {
        var (width, height) = (picture.Width, picture.Height);
        if (width > PageSize || height > PageSize)
            return default;
        var into = Place(width, height);
        ReadOnlySpan<byte> from = picture.GetPixelSpan();
        for (var row = 0; row < height; row++)
            from.Slice((height - 1 - row) * picture.RowBytes, width).CopyTo(into.Pixels[((_y + row) * PageSize + _x)..]);
        into.ChangeRows(_y, height);
        var part = new Rect((float)_x / PageSize, (float)_y / PageSize, (float)width / PageSize, (float)height / PageSize);
        _x += width + Gap;
        return new(into, part, new(left, -(top + height), width, height));
    }

    // Glyphs are placed in rows. When a texture is full, a new one is started.
    private static Texture Place(int width, int height)
    {
        if (_x + width > PageSize)
            (_x, _y, _rowHeight) = (0, _y + _rowHeight + Gap, 0);
        if (_page is null || _y + height > PageSize)
        {
            // Texts that were already drawn in this frame still reference the old textures, which are garbage-collected later.
            if (_pages++ == MaxPages)
            {
                Sheets.Clear();
                _pages = 1;
            }
            _page = new(PageSize, PageSize, new byte[PageSize * PageSize], "Letters", pixelSize: 1) { KeepsPixels = true };
            (_x, _y, _rowHeight) = (0, 0, 0);
        }
        _rowHeight = Math.Max(_rowHeight, height);
        return _page;
    }
}
