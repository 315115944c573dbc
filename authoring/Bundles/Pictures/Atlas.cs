using System.Text;
using Engine;

namespace Authoring.Pictures;

/// <summary>Packs many pictures into one texture.</summary>
public static class Atlas
{
    // The edge pixels of every picture are repeated around it, to prevent colour bleeding from its neighbours.
    private const int Edge = 1;
    private const int Gap = 2 * Edge;

    /// <summary>The largest side of a texture that every graphics device takes.</summary>
    public const int LargestSide = 4096;

    /// <summary>Creates the texture, and a text with the position of each picture on it.</summary>
    public static (byte[] Packed, string Data) Make(IReadOnlyList<AtlasPicture> pictures)
    {
        var (width, height, places) = Arrange(pictures);
        var bytes = new byte[width * height * 4];
        var data = new StringBuilder();
        for (var index = 0; index < pictures.Count; index++)
        {
            var (picture, (x, y)) = (pictures[index], places[index]);
            Place(picture.Pixels, bytes, width, x, y);
            data.Append(picture.Name).Append(FormattableString.Invariant($" {x} {y} {picture.Pixels.Width} {picture.Pixels.Height} ")).Append(picture.Data).Append('\n');
        }
        return (Picture.Pack(width, height, bytes), data.ToString());
    }

    // Packs them in rows of decreasing height, and chooses the width that wastes least.
    private static (int Width, int Height, (int X, int Y)[] Places) Arrange(IReadOnlyList<AtlasPicture> pictures)
    {
        var order = Enumerable.Range(0, pictures.Count).OrderByDescending(index => pictures[index].Pixels.Height).ThenBy(index => pictures[index].Name, StringComparer.Ordinal).ToArray();
        (int Width, int Height, (int, int)[] Places)? best = null;
        for (var width = 64; width <= LargestSide; width += 64)
            if (Rows(pictures, order, width) is { } rows && rows.Height <= LargestSide && (best is null || (long)width * rows.Height < (long)best.Value.Width * best.Value.Height))
                best = (width, rows.Height, rows.Places);
        return best ?? throw new InvalidDataException($"{pictures.Count} pictures don't fit on one texture of {LargestSide} × {LargestSide}");
    }

    private static (int Height, (int, int)[] Places)? Rows(IReadOnlyList<AtlasPicture> pictures, int[] order, int width)
    {
        var places = new (int, int)[pictures.Count];
        int x = 0, y = 0, row = 0;
        foreach (var index in order)
        {
            var (w, h) = (pictures[index].Pixels.Width + Gap, pictures[index].Pixels.Height + Gap);
            if (w > width)
                return null;
            if (x + w > width)
                (x, y, row) = (0, y + row, 0);
            places[index] = (x + Edge, y + Edge);
            (x, row) = (x + w, Math.Max(row, h));
        }
        return (y + row, places);
    }

    private static void Place(Pixels from, byte[] to, int width, int x, int y)
    {
        for (var row = -Edge; row < from.Height + Edge; row++)
        {
            var source = from.Bytes.AsSpan(Math.Clamp(row, 0, from.Height - 1) * from.Width * 4, from.Width * 4);
            var target = to.AsSpan(((y + row) * width + x - Edge) * 4, (from.Width + Gap) * 4);
            source[..4].CopyTo(target);
            source.CopyTo(target[(Edge * 4)..]);
            source[^4..].CopyTo(target[^4..]);
        }
    }
}
