namespace Engine;

/// <summary>Shows a texture, such as a camera's render target.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    /// <summary>The texture coordinates of the visible part, 0 to 1.</summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    protected internal override void Paint(CanvasPen pen)
    {
        if (Texture is not null && !Alive(Texture))
            return;
        pen.Use(Texture, this);
        pen.Quad(Rect.Local, Part, pen.Tint(Color));
    }
}
