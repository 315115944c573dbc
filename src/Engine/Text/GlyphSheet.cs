using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>The glyphs of one weight, size and outline, each rasterised when it is first used.</summary>
internal sealed class GlyphSheet(bool bold, float size, float outline)
{
    /// <summary>The number of subpixel positions, for each of which a glyph is rasterised separately.</summary>
    public const int Steps = 4;

    private const int Common = 128;

    private readonly Glyph?[] _common = new Glyph?[Common * Steps];
    private readonly Dictionary<(Rune Letter, int Step), Glyph> _others = [];

    /// <param name="step">The subpixel position to the right of a whole pixel.</param>
    public Glyph Get(Rune letter, int step)
    {
        if (letter.Value < Common)
            return _common[letter.Value * Steps + step] ??= Draw(letter, step);
        if (!_others.TryGetValue((letter, step), out var glyph))
            _others[(letter, step)] = glyph = Draw(letter, step);
        return glyph;
    }

    private Glyph Draw(Rune letter, int step)
    {
        // Slight hinting aligns horizontal strokes with the pixels, and doesn't change the widths.
        using var font = new SKFont(Fonts.Face(letter, bold), size) { Hinting = SKFontHinting.Slight, Subpixel = true };
        using var path = font.GetGlyphPath(font.GetGlyph(letter.Value));
        // Emoji have pictures instead of outlines, and would be invisible.
        if (path is null || path.IsEmpty)
            return Rune.IsSymbol(letter) ? Get(new('□'), step) : default;
        path.Transform(SKMatrix.CreateTranslation((float)step / Steps, 0));
        var bounds = path.TightBounds;
        bounds.Inflate(outline + 1, outline + 1);
        var (left, top) = ((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top));
        var (width, height) = ((int)MathF.Ceiling(bounds.Right) - left, (int)MathF.Ceiling(bounds.Bottom) - top);
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (outline > 0)
            (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, outline * 2, SKStrokeJoin.Round);
        canvas.Clear();
        canvas.Translate(-left, -top);
        canvas.DrawPath(path, paint);
        canvas.Flush();
        return GlyphAtlas.Add(picture, left, top);
    }
}
