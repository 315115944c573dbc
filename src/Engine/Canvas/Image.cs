namespace Engine;

/// <summary>Shows a sprite, or a plain colour without one.</summary>
public sealed partial class Image : Graphic, IHasFill
{
    private float _fillAmount = 1;

    public Sprite? Sprite { get; set; }

    public ImageKind Kind { get; set; }

    /// <summary>Where the filled part begins.</summary>
    public ImageSide FillFrom { get; set; }

    public bool FillsClockwise { get; set; } = true;

    /// <summary>Fits the sprite into the rectangle without distorting it.</summary>
    public bool KeepsAspect { get; set; }

    public float FillAmount { get => _fillAmount; set => _fillAmount = Math.Clamp(value, 0, 1); }

    /// <summary>Sets the size to the sprite's natural one.</summary>
    public void SetNativeSize()
    {
        if (Sprite is { IsUsable: true })
            Rect.Size = Sprite.Size;
    }

    /// <summary>Whether it covers the whole view and is opaque.</summary>
    internal bool Hides(in CanvasView view, in CanvasAround around) =>
        around is { Alpha: >= 1, Mask: null } && Color.a >= 1 && Material is null && Kind == ImageKind.Simple && !KeepsAspect
        && Sprite is null or { IsUsable: true, Texture.IsOpaque: true } && view.IsFilledBy(Owner, Rect.Local);

    protected internal override void Paint(CanvasPen pen)
    {
        var color = pen.Tint(Color);
        if (color >> 24 == 0 || Sprite is { IsUsable: false })
            return;
        pen.Use(Sprite?.Texture, this);
        var area = Rect.Local;
        var part = Sprite?.TextureArea ?? default;
        if (KeepsAspect && Sprite is not null)
            area = Fit(area, Sprite.Size);
        switch (Kind)
        {
            case ImageKind.Sliced when Sprite is not null && Sprite.Border != default:
                var border = Sprite.Border;
                var scale = 1 / Sprite.PixelsPerUnit;
                NineSlice.Draw(pen.List, Sprite, area, new(border.x * scale, border.y * scale, border.z * scale, border.w * scale), pen.Place, color);
                break;
            case ImageKind.Tiled when Sprite is not null:
                PaintTiles(pen, Sprite, area, color);
                break;
            case ImageKind.Filled:
                pen.Quad(Cut(area), Cut(part), color);
                break;
            case ImageKind.Radial when _fillAmount < 1:
                PaintRadial(pen, area, part, color);
                break;
            default:
                pen.Quad(area, part, color);
                break;
        }
    }

    private static Rect Fit(Rect area, Vector2 size)
    {
        var scale = MathF.Min(area.width / size.x, area.height / size.y);
        var fitted = size * scale;
        return new(area.Centre.x - fitted.x / 2, area.Centre.y - fitted.y / 2, fitted.x, fitted.y);
    }
}
