using System.Runtime.InteropServices;
using System.Text;
using Engine;

namespace Authoring.Pictures;

/// <summary>Packs many pictures into one texture.</summary>
public static class Atlas
{
    // A pixel of the third mip level covers 8 × 8 pixels. Each picture has whole ones to itself, and its edge pixels are repeated for half
    // of one on every side. So pictures drawn as small as an eighth of their size show nothing of their neighbours.
    private const int Cell = 8;
    private const int Edge = Cell / 2;

    /// <summary>The largest side of a texture that every graphics device takes.</summary>
    public const int LargestSide = 4096;

    /// <summary>Creates the texture, and a text with the position of each picture on it.</summary>
    public static (byte[] Packed, string Data) Make(IReadOnlyList<AtlasPicture> pictures)
    {
        var (width, height, places) = Arrange(pictures);
        var pixels = new uint[width * height];
        var data = new StringBuilder();
        for (var index = 0; index < pictures.Count; index++)
        {
            var (picture, (x, y)) = (pictures[index], places[index]);
            Place(picture.Pixels, pixels, width, x, y);
            data.Append(picture.Name).Append(FormattableString.Invariant($" {x} {y} {picture.Pixels.Width} {picture.Pixels.Height} ")).Append(picture.Data).Append('\n');
        }
        return (Picture.Pack(width, height, MemoryMarshal.AsBytes<uint>(pixels)), data.ToString());
    }

    // Tries textures of different widths, and chooses the one that wastes least.
    private static (int Width, int Height, (int X, int Y)[] Places) Arrange(IReadOnlyList<AtlasPicture> pictures)
    {
        const int step = 8;
        var sizes = pictures.Select(picture => (Width: Cells(picture.Pixels.Width), Height: Cells(picture.Pixels.Height))).ToArray();
        var order = Enumerable.Range(0, pictures.Count).OrderByDescending(index => sizes[index].Height).ThenByDescending(index => sizes[index].Width)
            .ThenBy(index => pictures[index].Name, StringComparer.Ordinal).ToArray();
        (int Width, int Height, (int X, int Y)[] Places)? best = null;
        for (var width = step; width <= LargestSide / Cell; width += step)
            if (Stack(sizes, order, width) is { } stack && stack.Height <= LargestSide / Cell && (best is null || width * stack.Height < best.Value.Width * best.Value.Height))
                best = (width, stack.Height, stack.Places);
        return best is var (columns, rows, places)
            ? (columns * Cell, rows * Cell, [.. places.Select(place => (place.X * Cell + Edge, place.Y * Cell + Edge))])
            : throw new InvalidDataException($"{pictures.Count} pictures don't fit on one texture of {LargestSide} × {LargestSide}");
    }

    private static int Cells(int pixels) => (pixels + 2 * Edge + Cell - 1) / Cell;

    // Puts each picture where it ends up lowest on those before it.
    private static (int Height, (int X, int Y)[] Places)? Stack((int Width, int Height)[] sizes, int[] order, int width)
    {
        var tops = new int[width];
        var places = new (int X, int Y)[sizes.Length];
        foreach (var index in order)
        {
            var size = sizes[index];
            if (size.Width > width)
                return null;
            var place = Enumerable.Range(0, width - size.Width + 1).Select(x => (X: x, Y: Highest(tops.AsSpan(x, size.Width)))).MinBy(place => place.Y);
            places[index] = place;
            tops.AsSpan(place.X, size.Width).Fill(place.Y + size.Height);
        }
        return (tops.Max(), places);
    }

    private static int Highest(ReadOnlySpan<int> tops)
    {
        var highest = 0;
        foreach (var top in tops)
            highest = Math.Max(highest, top);
        return highest;
    }

    private static void Place(Pixels from, Span<uint> to, int width, int x, int y)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(from.Bytes);
        for (var row = 0; row < Cells(from.Height) * Cell; row++)
        {
            var source = pixels.Slice(Math.Clamp(row - Edge, 0, from.Height - 1) * from.Width, from.Width);
            var target = to.Slice((y - Edge + row) * width + x - Edge, Cells(from.Width) * Cell);
            target[..Edge].Fill(source[0]);
            source.CopyTo(target[Edge..]);
            target[(Edge + from.Width)..].Fill(source[^1]);
        }
    }
}
