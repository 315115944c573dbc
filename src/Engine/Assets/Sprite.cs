namespace Engine;

/// <summary>An image that is part of a texture.</summary>
public sealed class Sprite : Asset
{
    public Sprite(Texture texture, Rect? area = null, Vector4 border = default, float pixelsPerUnit = 1)
    {
        Texture = texture;
        Area = area ?? new Rect(0, 0, texture.Width, texture.Height);
        Border = border;
        PixelsPerUnit = pixelsPerUnit;
        Name = texture.Name;
    }

    public Texture Texture { get; }

    /// <summary>Its rectangle in the texture in pixels, from the lower left corner.</summary>
    public Rect Area { get; }

    /// <summary>The widths in pixels of the sides left, bottom, right and top that a nine-slice doesn't stretch.</summary>
    public Vector4 Border { get; init; }

    /// <summary>Texture pixels for one unit of its natural size: 2 for a picture drawn at double density.</summary>
    public float PixelsPerUnit { get; }

    /// <summary>The point, as a fraction of the size, that is placed at the object's position when the sprite is in the world.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);

    /// <summary>The natural size in units.</summary>
    public Vector2 Size => Area.Size / PixelsPerUnit;

    /// <summary>Whether the texture holds only this sprite, and is unloaded with it.</summary>
    internal bool OwnsTexture { get; init; }

    protected override void OnUnload()
    {
        if (OwnsTexture)
            Texture.Unload();
    }

    /// <summary>Whether there is something to draw.</summary>
    public bool IsUsable => !IsGone && Alive(Texture);

    /// <summary>Its rectangle in texture coordinates, 0 to 1.</summary>
    public Rect TextureArea => new(
        Area.x / Texture.Width, Area.y / Texture.Height, Area.width / Texture.Width, Area.height / Texture.Height);
}
