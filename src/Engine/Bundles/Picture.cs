using System.Buffers.Binary;
using System.Globalization;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The format of images in bundles: width, height, whether the image is opaque, then the pixels in the layout of the graphics device,
/// compressed in bands that are decompressed in parallel. For drawn art, the files are as small as common image formats, and load many times as fast.
/// </summary>
public static class Picture
{
    private const int Header = 9;
    private const int LargestSide = 16384;
    private const int PixelsOfBand = 200_000;

    /// <summary>The number of pixels from which an image counts as filling much of the screen.</summary>
    private const int Large = 400_000;

    /// <summary>Texture pixels per unit of the design resolution, 1 or 2: selects which version of each image is loaded.</summary>
    public static int Density { get; set; } = 1;

    /// <summary>Packs premultiplied pixels, the lowest row first.</summary>
    public static byte[] Pack(int width, int height, ReadOnlySpan<byte> pixels)
    {
        pixels = pixels[..(width * height * 4)];
        using var packed = new MemoryStream();
        using var writer = new BinaryWriter(packed);
        writer.Write(width);
        writer.Write(height);
        writer.Write(IsOpaque(pixels));
        for (var size = BandOf(width); pixels.Length > 0; pixels = pixels[Math.Min(size, pixels.Length)..])
        {
            using var band = new MemoryStream();
            using (var deflate = new ZLibStream(band, CompressionLevel.Optimal, leaveOpen: true))
                deflate.Write(pixels[..Math.Min(size, pixels.Length)]);
            writer.Write((int)band.Length);
            band.WriteTo(packed);
        }
        return packed.ToArray();
    }

    /// <summary>A texture with mip levels.</summary>
    internal static Texture ReadTexture(Bundle bundle, BundleEntry entry) => Unpack(bundle, entry, isAlone: false);

    /// <summary>Decompresses on another thread; the main thread waits only if the image is drawn before that is done.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    private static Texture Unpack(Bundle bundle, BundleEntry entry, bool isAlone)
    {
        Span<byte> header = stackalloc byte[Header];
        bundle.Read(entry, header);
        var (width, height) = (BinaryPrimitives.ReadInt32LittleEndian(header), BinaryPrimitives.ReadInt32LittleEndian(header[4..]));
        if (width is < 1 or > LargestSide || height is < 1 or > LargestSide)
            throw new InvalidDataException("it is no picture");
        var needsMipLevels = !isAlone || width * height < Large;
        var silhouette = header[8] != 0 ? null : new Silhouette(width, height);
        var unpacking = MainThread.IsHere ? Task.Run(() => bundle.Try(entry, Open)) : Task.FromResult<UnpackedPicture?>(Open());
        return new(width, height, entry.Name, silhouette, unpacking);

        UnpackedPicture Open()
        {
            using var packed = new NativeBytes(entry.Length);
            bundle.Read(entry, packed.All);
            var size = BandOf(width);
            // Bands that are missing show a damaged size before it takes any memory.
            var bands = FindBands(packed.All, (width * height * 4 + size - 1) / size);
            var pixels = new NativeBytes(width * height * 4);
            Parallel.For(0, bands.Length, index =>
            {
                using var deflate = new ZLibStream(packed.Open(bands[index].Start, bands[index].Length), CompressionMode.Decompress);
                var rest = pixels.All[(index * size)..];
                deflate.ReadExactly(rest[..Math.Min(size, rest.Length)]);
            });
            silhouette?.Take(pixels.All);
            return new(pixels, needsMipLevels ? UnpackedPicture.MakeMipLevels(pixels.All, width, height) : null);
        }
    }

    /// <summary>The size in bytes of an uncompressed band: whole rows. The last band may be smaller.</summary>
    private static int BandOf(int width) => Math.Max(1, PixelsOfBand / width) * width * 4;

    private static (int Start, int Length)[] FindBands(ReadOnlySpan<byte> packed, int count)
    {
        var bands = new (int Start, int Length)[count];
        var start = Header;
        for (var index = 0; index < count; index++)
        {
            bands[index] = (start + sizeof(int), BinaryPrimitives.ReadInt32LittleEndian(packed[start..]));
            start += sizeof(int) + bands[index].Length;
        }
        return bands;
    }

    /// <summary>A sprite with a texture of its own; its data says "pixelsPerUnit left bottom right top pivotX pivotY".</summary>
    internal static Sprite ReadSprite(Bundle bundle, BundleEntry entry)
    {
        var v = Numbers(entry.Data, 7);
        var texture = Unpack(bundle, entry, isAlone: true);
        return new Sprite(texture, null, new(v[1], v[2], v[3], v[4]), v[0]) { Name = entry.Name, Pivot = new(v[5], v[6]), OwnsTexture = true };
    }

    /// <summary>Many sprites on one texture; each line of the data says "name x y width height" and then the same as for a single one.</summary>
    internal static SpriteAtlas ReadAtlas(Bundle bundle, BundleEntry entry)
    {
        var atlas = new SpriteAtlas(ReadTexture(bundle, entry)) { Name = entry.Name };
        foreach (var line in entry.Data.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var space = line.IndexOf(' ');
            var v = Numbers(line[(space + 1)..], 11);
            atlas.Add(new Sprite(atlas.Texture, new Rect(v[0], v[1], v[2], v[3]), new(v[5], v[6], v[7], v[8]), v[4]) { Name = line[..space], Pivot = new(v[9], v[10]) });
        }
        return atlas;
    }

    /// <summary>A sprite on the atlas that its data names.</summary>
    internal static Sprite ReadPiece(Bundle bundle, BundleEntry entry, byte[] bytes) =>
        bundle.Load<SpriteAtlas>(entry.Data)?.Get(entry.Name) ?? throw new InvalidDataException($"it is not on '{entry.Data}'");

    private static bool IsOpaque(ReadOnlySpan<byte> pixels) => MemoryMarshal.Cast<byte, uint>(pixels).IndexOfAnyExceptInRange(0xff000000, uint.MaxValue) < 0;

    private static float[] Numbers(string text, int count)
    {
        var numbers = text.Split(' ').Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return numbers.Length == count ? numbers : throw new InvalidDataException("its data is damaged");
    }
}
