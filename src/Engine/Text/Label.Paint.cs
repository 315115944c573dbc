namespace Engine;

public partial class Label
{
    private const float Lean = 0.2f;

    private Glyph[] glyphs = [];
    private Glyph[] outlines = [];
    private (float Scale, float Outline, int Version) drawn;

    /// <summary>Where the text's upper left corner lies in the rectangle.</summary>
    public Vector2 Start
    {
        get
        {
            var (area, size) = (Rect.Local, Layout.Size);
            return new(area.x, area.Top - (area.height - size.y) * ((int)Align / 3 / 2f));
        }
    }

    /// <summary>Where a line begins, for its width.</summary>
    public float LineStart(float width)
    {
        var area = Rect.Local;
        return area.x + (area.width - width) * ((int)Align % 3 / 2f);
    }

    protected internal override void Paint(CanvasPen pen)
    {
        var letters = Layout.Letters;
        if (letters.Length == 0 || Color.a * pen.Alpha <= 0)
            return;
        var scale = MathF.Max(0.1f, pen.PixelsPerUnit);
        Draw(letters, scale);
        if (OutlineWidth > 0)
            PaintLetters(pen, letters, outlines, scale, isOutline: true);
        PaintLetters(pen, letters, glyphs, scale, isOutline: false);
    }

    // The pictures are looked up again only when the text, the window's size or the atlas has changed.
    private void Draw(ReadOnlySpan<TextLetter> letters, float scale)
    {
        if (drawn == (scale, OutlineWidth, GlyphAtlas.Version))
            return;
        if (glyphs.Length < letters.Length)
            (glyphs, outlines) = (new Glyph[letters.Length], new Glyph[letters.Length]);
        for (var index = 0; index < letters.Length; index++)
        {
            var letter = letters[index];
            var hasPicture = letter.Icon is null && letter.Letter.Value > ' ';
            glyphs[index] = hasPicture ? GlyphAtlas.Get(letter.Letter, letter.IsBold, letter.Size * scale, 0) : default;
            outlines[index] = hasPicture && OutlineWidth > 0 ? GlyphAtlas.Get(letter.Letter, letter.IsBold, letter.Size * scale, OutlineWidth * scale) : default;
        }
        drawn = (scale, OutlineWidth, GlyphAtlas.Version);
    }

    private void PaintLetters(CanvasPen pen, ReadOnlySpan<TextLetter> letters, Glyph[] pictures, float scale, bool isOutline)
    {
        var top = Start.y;
        var own = pen.Tint(isOutline ? OutlineColor.WithAlpha(OutlineColor.a * Color.a) : Color);
        foreach (var line in layout.Lines)
        {
            var (x, y) = (LineStart(line.Width), top - line.Baseline);
            for (var index = line.First; index < line.First + line.Count; index++)
            {
                ref readonly var letter = ref letters[index];
                if (letter.Icon is { IsUsable: true } icon && !isOutline)
                    PaintIcon(pen, icon, letter, x, y);
                var glyph = pictures[index];
                if (glyph.Page is null)
                    continue;
                var color = isOutline || letter.Color is not { } tagged ? own : pen.Tint(tagged.WithAlpha(tagged.a * Color.a));
                var area = new Rect(x + letter.X + glyph.Area.x / scale, y + glyph.Area.y / scale, glyph.Area.width / scale, glyph.Area.height / scale);
                pen.Use(glyph.Page, this);
                pen.Quad(area, glyph.Part, color, letter.IsItalic ? area.height * Lean : 0);
            }
        }
    }

    private void PaintIcon(CanvasPen pen, Sprite icon, in TextLetter letter, float x, float y)
    {
        var height = letter.Size * TextLayout.IconHeight;
        pen.Use(icon.Texture, this);
        pen.Quad(new(x + letter.X, y + (letter.Size * TextLayout.CapitalHeight - height) / 2, letter.Width, height), icon.TextureArea, pen.Tint(Color.White.WithAlpha(Color.a)));
    }
}
