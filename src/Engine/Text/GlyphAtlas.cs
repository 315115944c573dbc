using SkiaSharp;

namespace Engine;

/// <summary>Keeps the pictures of letters together on a few textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024;
    private const int MostPages = 12;
    private const int Gap = 1;

    private static readonly Dictionary<(bool Bold, float Size, float Outline), GlyphSheet> Sheets = [];
    private static Texture? _page;
    private static int _pages;
    private static int _x, _y, _rowHeight;

    /// <param name="size">The type size in pixels.</param>
    /// <param name="outline">The width in pixels of the line around each letter; 0 draws the letters themselves.</param>
    public static GlyphSheet Sheet(bool bold, float size, float outline)
    {
        if (!Sheets.TryGetValue((bold, size, outline), out var sheet))
            Sheets[(bold, size, outline)] = sheet = new(bold, size, outline);
        return sheet;
    }

    /// <summary>Finds room for a picture and puts it there.</summary>
    /// <param name="left">Where the picture's left side lies beside the letter's place on the base line.</param>
    /// <param name="top">Where its upper side lies, counted downwards.</param>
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

    // Letters stand in rows; a full page stays as it is and the next begins.
    private static Texture Place(int width, int height)
    {
        if (_x + width > PageSize)
            (_x, _y, _rowHeight) = (0, _y + _rowHeight + Gap, 0);
        if (_page is null || _y + height > PageSize)
        {
            // What this frame has already drawn keeps its pages until nothing refers to them.
            if (_pages++ == MostPages)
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
