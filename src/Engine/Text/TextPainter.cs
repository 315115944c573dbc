using System.Numerics;

namespace Engine;

/// <summary>Draws a text with glyphs that are rasterised at their size on the screen, so that they are sharp.</summary>
internal sealed class TextPainter
{
    private const float ItalicShear = 0.2f;
    private const float MaxStretch = 1.5f;

    /// <summary>The maximum scale of the glyphs; larger ones are stretched, since a text may be right in front of a camera.</summary>
    private const float Largest = 8;

    private float _screenScale, _glyphScale;

    /// <param name="place">Transforms the text's units to the list's points.</param>
    /// <param name="toPixels">Transforms the list's points to pixels on the screen.</param>
    /// <param name="isOnPixels">Aligns letters with the pixels, for texts that rarely move.</param>
    public void Paint(DrawList list, TextLayout layout, in TextLook look, in Matrix4x4 place, in Matrix4x4 toPixels, bool isOnPixels)
    {
        if (layout.Letters.Length == 0 || look.Color.a <= 0 && look.Tint.a <= 0)
            return;
        var onScreen = place * toPixels;
        var depth = onScreen.M44;
        if (depth <= 0)
            return;
        var scale = ChooseGlyphScale(MathF.Sqrt(MathF.Abs(onScreen.M11 * onScreen.M22 - onScreen.M12 * onScreen.M21)) / depth);
        var isUpright = isOnPixels && scale == _screenScale && IsUpright(onScreen);
        var pen = new Pen(list, layout, look, place, scale, isUpright ? (onScreen.M41 / depth, onScreen.M42 / depth) : null);
        if (look.Shadow != Vector2.Zero)
            pen.Write(look.Outline, look.ShadowColor * look.Tint, look.Shadow * scale);
        if (look.Outline > 0)
            pen.Write(look.Outline, look.OutlineColor * look.Tint, default);
        pen.Write(0, null, default);
    }

    /// <summary>While a text is being scaled, its glyphs are stretched: rasterising them for each size would cost time and memory.</summary>
    private float ChooseGlyphScale(float scale)
    {
        scale = MathF.Round(scale, 3);
        if (_glyphScale == 0 || scale == _screenScale || scale > _glyphScale * MaxStretch || scale * MaxStretch < _glyphScale)
            _glyphScale = MathF.Min(scale, Largest);
        _screenScale = scale;
        return _glyphScale;
    }

    private static bool IsUpright(in Matrix4x4 matrix)
    {
        var slack = matrix.M11 * 0.001f;
        return matrix is { M11: > 0, M22: > 0 } && MathF.Abs(matrix.M12) < slack && MathF.Abs(matrix.M21) < slack
            && MathF.Abs(matrix.M11 - matrix.M22) < slack && matrix.M14 == 0 && matrix.M24 == 0;
    }

    /// <summary>Draws one pass of a text: the shadow, the outline or the letters. All measures are in pixels of the glyphs.</summary>
    private readonly ref struct Pen
    {
        private readonly DrawList _list;
        private readonly TextLayout _layout;
        private readonly ref readonly TextLook _look;
        private readonly Vector3 _origin, _across, _up;
        private readonly float _scale;
        private readonly (float X, float Y)? _pixel;

        /// <param name="pixel">The text's origin on the screen if letters are aligned with the pixels.</param>
        public Pen(DrawList list, TextLayout layout, in TextLook look, in Matrix4x4 place, float scale, (float X, float Y)? pixel)
        {
            _list = list;
            _layout = layout;
            _scale = scale;
            _pixel = pixel;
            _look = ref look;
            _origin = new(place.M41, place.M42, place.M43);
            _across = new Vector3(place.M11, place.M12, place.M13) / scale;
            _up = new Vector3(place.M21, place.M22, place.M23) / scale;
        }

        public void Write(float outline, Color? only, Vector2 offset)
        {
            var letters = _layout.Letters;
            var top = _look.Top(_layout.Size.y);
            var packedColor = Vertex.Pack(only ?? _look.Color);
            GlyphSheet? sheet = null;
            var (bold, size) = (false, 0f);
            foreach (ref readonly var line in _layout.LineSpan)
            {
                var (x, y) = (_look.LineStart(line.Width) * _scale + offset.x, (top - line.Baseline) * _scale + offset.y);
                for (var index = line.First; index < line.First + line.Count; index++)
                {
                    ref readonly var letter = ref letters[index];
                    if (letter.Index >= _look.End)
                        return;
                    if (letter.Icon is { IsUsable: true } icon && only is null)
                        PaintIcon(icon, letter, x, y);
                    if (letter.Icon is not null || letter.Letter.Value <= ' ')
                        continue;
                    if (sheet is null || letter.IsBold != bold || letter.Size != size)
                        sheet = GlyphAtlas.Sheet(bold = letter.IsBold, (size = letter.Size) * _scale, outline * _scale);
                    var color = only is null && letter.Color is { } tagged ? Vertex.Pack(tagged * _look.Tint) : packedColor;
                    PaintLetter(sheet, letter, x + letter.X * _scale, y, color);
                }
            }
        }

        private void PaintLetter(GlyphSheet sheet, in TextLetter letter, float x, float y, uint color)
        {
            var step = 0;
            if (_pixel is { } start)
            {
                var steps = (int)MathF.Round((start.X + x) * GlyphSheet.Steps);
                step = steps & (GlyphSheet.Steps - 1);
                x = (steps - step) / GlyphSheet.Steps - start.X;
                y = MathF.Round(start.Y + y) - start.Y;
            }
            var glyph = sheet.Get(letter.Letter, step);
            if (glyph.Page is null)
                return;
            var area = glyph.Area;
            Quad(glyph.Page, new(x + area.x, y + area.y, area.width, area.height), glyph.Part, color, letter.IsItalic ? ItalicShear : 0, area.y);
        }

        private void PaintIcon(Sprite icon, in TextLetter letter, float x, float y)
        {
            var height = letter.Size * TextLayout.IconHeight;
            var area = new Rect(x + letter.X * _scale, y + (letter.Size * TextLayout.CapitalHeight - height) / 2 * _scale, letter.Width * _scale, height * _scale);
            Quad(icon.Texture, area, icon.TextureArea, Vertex.Pack(_look.Tint), 0, 0);
        }

        /// <param name="shear">The horizontal shear of italic letters.</param>
        /// <param name="low">The height of the area's lower side above the baseline.</param>
        private void Quad(Texture texture, Rect area, Rect part, uint color, float shear, float low)
        {
            _list.Use(texture, _look.Material, _look.Values, _look.Mask);
            var (below, above) = (shear * low, shear * (low + area.height));
            var corners = _list.AddQuad();
            corners[0] = new(At(area.x + below, area.y), part.x, part.y, color, _look.Dark);
            corners[1] = new(At(area.x + above, area.Top), part.x, part.Top, color, _look.Dark);
            corners[2] = new(At(area.Right + above, area.Top), part.Right, part.Top, color, _look.Dark);
            corners[3] = new(At(area.Right + below, area.y), part.Right, part.y, color, _look.Dark);
        }

        private Vector3 At(float x, float y) => _origin + _across * x + _up * y;
    }
}
