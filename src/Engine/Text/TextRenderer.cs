using System.Numerics;

namespace Engine;

/// <summary>Shows a text in the world, sorted with the other renderers. It supports the same tags and icons as a <see cref="Label"/>.</summary>
public sealed class TextRenderer : Renderer, IHasColor
{
    private readonly TextLayout _layout = new();
    private readonly TextPainter _painter = new();
    private (string Text, TextStyle Style) _laidOut = ("", default);
    private string _text = "";

    public string Text { get => _text; set => _text = value ?? ""; }

    /// <summary>The font size in world units.</summary>
    public float Size { get; set; } = 0.25f;

    public bool IsBold { get; set; }

    /// <summary>Whether tags are interpreted. Font sizes in tags are in hundredths of a unit, as on a canvas.</summary>
    public bool IsRich { get; set; } = true;

    /// <summary>The point of the text that is at the object's position.</summary>
    public TextAlign Align { get; set; } = TextAlign.Middle;

    /// <summary>The maximum width of a line in units; 0 for no limit.</summary>
    public float Width { get; set; }

    public float LineSpacing { get; set; } = 1;

    public Color Color { get; set; } = Color.White;

    /// <summary>The width of the outline in units.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Color.FromBits(0x0b0f26ff);

    /// <summary>The shadow's offset in units, to the right and up; zero for none.</summary>
    public Vector2 ShadowOffset { get; set; }

    public Color ShadowColor { get; set; } = Color.FromBits(0x05081873);

    /// <summary>The layout of the text, in hundredths of a unit.</summary>
    public TextLayout Layout
    {
        get
        {
            var wanted = (Text: _text, Style: new TextStyle(Size * PixelsPerUnit, IsBold, IsRich, LineSpacing, Width > 0 ? Width * PixelsPerUnit : float.PositiveInfinity));
            if (wanted != _laidOut)
            {
                _laidOut = wanted;
                _layout.Set(wanted.Text, wanted.Style, Label.FindIcon);
            }
            return _layout;
        }
    }

    public override Bounds LocalBounds
    {
        get
        {
            var (size, look) = (Layout.Size, new TextLook { Align = Align });
            var (left, top) = (look.LineStart(size.x), look.Top(size.y));
            return Bounds.FromCorners(new Vector3(left, top - size.y, 0) / PixelsPerUnit, new Vector3(left + size.x, top, 0) / PixelsPerUnit);
        }
    }

    public override void Draw(DrawList list)
    {
        _painter.Paint(list, Layout, new()
        {
            Align = Align,
            Color = Tinted(Color),
            Tint = Tinted(Color.White.WithAlpha(Color.a)),
            Dark = Tint(Color.White).Dark,
            Outline = OutlineWidth * PixelsPerUnit,
            OutlineColor = OutlineColor,
            Shadow = ShadowOffset * PixelsPerUnit,
            ShadowColor = ShadowColor,
            Material = Material,
            Values = OwnValues,
        }, Matrix4x4.CreateScale(1 / PixelsPerUnit) * Owner.ToWorld, Camera.Drawing?.ToPixels ?? Matrix4x4.CreateScale(PixelsPerUnit), isOnPixels: false);
    }
}
