using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A decompressed image in the layout of the graphics device.</summary>
/// <param name="MipLevels">See <see cref="Texture.MipLevels"/>.</param>
internal sealed record UnpackedPicture(NativeBytes Pixels, NativeBytes? MipLevels) : IDisposable
{
    public void Dispose()
    {
        Pixels.Dispose();
        MipLevels?.Dispose();
    }

    /// <summary>Generates the mip levels below the full size.</summary>
    public static NativeBytes MakeMipLevels(ReadOnlySpan<byte> pixels, int width, int height)
    {
        var length = 0;
        for (var (w, h) = (width, height); w > 1 || h > 1; length += w * h)
            (w, h) = (Math.Max(1, w / 2), Math.Max(1, h / 2));
        var all = new NativeBytes(length * 4);
        var into = MemoryMarshal.Cast<byte, uint>(all.All);
        var from = MemoryMarshal.Cast<byte, uint>(pixels);
        while (width > 1 || height > 1)
        {
            Halve(from, width, height, into);
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            from = into[..(width * height)];
            into = into[(width * height)..];
        }
        return all;
    }

    private static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> into)
    {
        // An image with a single row or column has no second one to average with.
        var (beside, above) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        for (var y = 0; y < halfHeight; y++)
        {
            var row = into.Slice(y * halfWidth, halfWidth);
            var source = from[(y * 2 * width)..];
            for (var x = 0; x < row.Length; x++)
                row[x] = Mix(source[x * 2], source[x * 2 + beside], source[x * 2 + above], source[x * 2 + beside + above]);
        }
    }

    /// <summary>The average of four colours; computes two channels at a time.</summary>
    private static uint Mix(uint a, uint b, uint c, uint d)
    {
        const uint parts = 0x00ff00ff, half = 0x00020002;
        var low = (a & parts) + (b & parts) + (c & parts) + (d & parts) + half;
        var high = (a >> 8 & parts) + (b >> 8 & parts) + (c >> 8 & parts) + (d >> 8 & parts) + half;
        return (low >> 2 & parts) | (high >> 2 & parts) << 8;
    }
}
