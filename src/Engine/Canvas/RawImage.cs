namespace Engine;

/// <summary>Shows a texture, such as what a camera has drawn.</summary>
public sealed class RawImage : Graphic
{
    public Texture? Texture { get; set; }

    /// <summary>The part of the texture that shows, 0 to 1.</summary>
    public Rect Part { get; set; } = new(0, 0, 1, 1);

    protected internal override void Paint(CanvasPen pen)
    {
        if (Texture is not null && !Alive(Texture))
            return;
        pen.Use(Texture, this);
        pen.Quad(Rect.Local, Part, pen.Tint(Color));
    }
}
