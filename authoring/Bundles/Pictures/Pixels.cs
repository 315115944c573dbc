namespace Authoring.Pictures;

/// <summary>A drawn picture: RGBA bytes with premultiplied alpha, the lowest row first.</summary>
public sealed record Pixels(int Width, int Height, byte[] Bytes)
{
    /// <summary>The part that holds everything visible with a clear rim, for smooth edges when it is turned, and where it starts; none for an empty picture.</summary>
    public (Pixels Part, int X, int Y)? Trim()
    {
        int left = Width, right = -1, low = Height, high = -1;
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                if (Bytes[(y * Width + x) * 4 + 3] != 0)
                    (left, right, low, high) = (Math.Min(left, x), Math.Max(right, x), Math.Min(low, y), Math.Max(high, y));
        return right < 0 ? null : (Cut(left, low, right - left + 1, high - low + 1), left - 1, low - 1);
    }

    private Pixels Cut(int x, int y, int width, int height)
    {
        var part = new Pixels(width + 2, height + 2, new byte[(width + 2) * (height + 2) * 4]);
        for (var row = 0; row < height; row++)
            Bytes.AsSpan(((y + row) * Width + x) * 4, width * 4).CopyTo(part.Bytes.AsSpan(((row + 1) * part.Width + 1) * 4));
        return part;
    }
}
