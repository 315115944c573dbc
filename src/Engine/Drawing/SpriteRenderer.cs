namespace Engine;

/// <summary>Shows a sprite in the world, whole or stretched as a nine-slice.</summary>
public sealed class SpriteRenderer : Renderer
{
    private Vector2? _size;

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Whether it is drawn as a nine-slice, whose borders are not stretched.</summary>
    public bool IsSliced { get; set; }

    /// <summary>In units; the sprite's natural size until it is set, and again at zero.</summary>
    public Vector2 Size
    {
        get => _size ?? (Alive(Sprite) ? Sprite.Size / PixelsPerUnit : default);
        set => _size = value == default ? null : value;
    }

    public override Bounds LocalBounds
    {
        get
        {
            var area = LocalArea;
            return Bounds.FromCorners(area.Min, area.Max);
        }
    }

    private Rect LocalArea
    {
        get
        {
            var pivot = Sprite?.Pivot ?? default;
            if (FlipX)
                pivot.x = 1 - pivot.x;
            if (FlipY)
                pivot.y = 1 - pivot.y;
            var area = Size;
            return new(-pivot.x * area.x, -pivot.y * area.y, area.x, area.y);
        }
    }

    public override void Draw(DrawList list)
    {
        if (Sprite is not { IsUsable: true } sprite || Color.a <= 0)
            return;
        var (color, dark) = Tint(Color);
        list.Use(sprite.Texture, Material, OwnValues);
        var border = sprite.Border;
        if (IsSliced && border != default)
        {
            var scale = 1 / (sprite.PixelsPerUnit * PixelsPerUnit);
            NineSlice.Draw(list, sprite, LocalArea, new(border.x * scale, border.y * scale, border.z * scale, border.w * scale), Owner.ToWorld, color, dark);
            return;
        }
        var area = LocalArea;
        var part = sprite.TextureArea;
        var (left, right) = FlipX ? (part.Right, part.x) : (part.x, part.Right);
        var (bottom, top) = FlipY ? (part.Top, part.y) : (part.y, part.Top);
        ref readonly var world = ref Owner.ToWorld;
        var origin = new Vector3(world.M41, world.M42, world.M43);
        var across = new Vector3(world.M11, world.M12, world.M13);
        var up = new Vector3(world.M21, world.M22, world.M23);
        var lowerLeft = origin + across * area.x + up * area.y;
        across *= area.width;
        up *= area.height;
        if ((across.y != 0 || up.x != 0) && Camera.Drawing is { } camera && IsTurned(camera, across, up) && TurnedQuad.PixelAt(camera.ToPixels, lowerLeft) is > 0 and var pixel)
        {
            TurnedQuad.Draw(list, lowerLeft, across, up, new(left, bottom, right - left, top - bottom), color, dark, pixel);
            return;
        }
        var corners = list.AddQuad();
        corners[0] = new(lowerLeft, left, bottom, color, dark);
        corners[1] = new(lowerLeft + up, left, top, color, dark);
        corners[2] = new(lowerLeft + up + across, right, top, color, dark);
        corners[3] = new(lowerLeft + across, right, bottom, color, dark);
    }

    /// <summary>Whether its edges leave a row of pixels within the picture. What turns with the camera doesn't: faded edges would show the background where such sprites meet.</summary>
    private static bool IsTurned(Camera camera, Vector3 across, Vector3 up) =>
        MathF.Abs(Vector3.Dot(across, camera.Owner.Up)) * Screen.Height > across.Length || MathF.Abs(Vector3.Dot(up, camera.Owner.Right)) * Screen.Height > up.Length;
}
