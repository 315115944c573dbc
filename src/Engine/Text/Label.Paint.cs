namespace Engine;

public partial class Label
{
    private readonly TextPainter _painter = new();

    /// <summary>The position of the text's upper left corner in the rectangle.</summary>
    public Vector2 Start => new(Rect.Local.x, Look.Top(Layout.Size.y));

    /// <summary>The horizontal position of a line with this width.</summary>
    public float LineStart(float width) => Look.LineStart(width);

    /// <summary>How far the text is moved to the left, to show another part of a line that is too long.</summary>
    internal float Scrolled { get; set; }

    private TextLook Look => new() { Area = Rect.Local with { x = Rect.Local.x - Scrolled }, Align = Align };

    protected internal override void Paint(CanvasPen pen) => _painter.Paint(pen.List, Layout, Look with
    {
        End = _visibleEnd,
        Color = Color.WithAlpha(Color.a * pen.Alpha),
        Tint = Color.White.WithAlpha(Color.a * pen.Alpha),
        Outline = OutlineWidth,
        OutlineColor = OutlineColor,
        Shadow = ShadowOffset,
        ShadowColor = ShadowColor,
        Material = Material,
        Values = Values,
        Mask = pen.Mask,
    }, pen.Place, pen.ToPixels, isOnPixels: true);
}
