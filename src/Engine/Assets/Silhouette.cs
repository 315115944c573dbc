using System.Collections;

namespace Engine;

/// <summary>Where a picture is opaque, in squares of 8 × 8 pixels. It stays in memory when the graphics device has the pixels, since the pointer asks for it.</summary>
internal sealed class Silhouette(int width, int height)
{
    private const int Square = 8;

    // One pixel of sixteen is looked at.
    private const int Step = 4;

    /// <summary>The lowest opacity, 0 to 255, of what counts as a thing and not as its light or shadow.</summary>
    public const int Solid = 128;

    private readonly int _columns = (width + Square - 1) / Square;
    private readonly BitArray _squares = new((width + Square - 1) / Square * ((height + Square - 1) / Square));

    /// <param name="pixels">See <see cref="Texture"/>.</param>
    public void Take(ReadOnlySpan<byte> pixels)
    {
        for (var y = 0; y < height; y += Step)
            for (var x = 0; x < width; x += Step)
                if (pixels[(y * width + x) * 4 + 3] >= Solid)
                    _squares[y / Square * _columns + x / Square] = true;
    }

    /// <summary>Whether it is opaque at texture coordinates.</summary>
    public bool Contains(float u, float v)
    {
        var (x, y) = (Math.Clamp((int)(u * width), 0, width - 1), Math.Clamp((int)(v * height), 0, height - 1));
        return _squares[y / Square * _columns + x / Square];
    }
}
