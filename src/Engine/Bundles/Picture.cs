using System.Buffers.Binary;
using System.Globalization;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// How pictures lie in bundles: width, height, then the deflated pixels just as the graphics device takes them. Drawn art packs as
/// small this way as in picture formats, and opens several times as fast.
/// </summary>
public static class Picture
{
    private const int LargestSide = 16384;

    /// <summary>How many pixels make a picture one that fills much of the screen.</summary>
    private const int Large = 400_000;

    /// <summary>Texture pixels for one unit of the design resolution, 1 or 2: which form of each picture a run loads.</summary>
    public static int Density { get; set; } = 1;

    /// <summary>Packs premultiplied pixels, the lowest row first.</summary>
    public static byte[] Pack(int width, int height, ReadOnlySpan<byte> pixels)
    {
        using var packed = new MemoryStream();
        Span<byte> size = stackalloc byte[8];
        BinaryPrimitives.WriteInt32LittleEndian(size, width);
        BinaryPrimitives.WriteInt32LittleEndian(size[4..], height);
        packed.Write(size);
        using (var deflate = new ZLibStream(packed, CompressionLevel.Optimal))
            deflate.Write(pixels[..(width * height * 4)]);
        return packed.ToArray();
    }

    /// <summary>A picture with what it needs to be shown much smaller.</summary>
    internal static Texture ReadTexture(Bundle bundle, BundleEntry entry, byte[] bytes) => Unpack(bundle, entry, bytes, isAlone: false);

    /// <summary>Unpacks on another thread; the main thread waits only if the picture is drawn before that is done.</summary>
    /// <exception cref="InvalidDataException">The bytes are no picture.</exception>
    private static Texture Unpack(Bundle bundle, BundleEntry entry, byte[] bytes, bool isAlone)
    {
        var width = bytes.Length < 8 ? 0 : BinaryPrimitives.ReadInt32LittleEndian(bytes);
        var height = bytes.Length < 8 ? 0 : BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(4));
        if (width is < 1 or > LargestSide || height is < 1 or > LargestSide)
            throw new InvalidDataException("it is no picture");
        var isLarge = isAlone && width * height >= Large;
        var unpacking = MainThread.IsHere ? Task.Run(() => bundle.Try(entry, Open)) : Task.FromResult<UnpackedPicture?>(Open());
        var texture = new Texture(width, height, entry.Name, unpacking);
        // In the frame that first draws a place, all its pictures together would take too long.
        if (Graphics.Device is { } device)
            unpacking.ContinueWith(_ => MainThread.Post(() => FrameShare.Uploading.Run(() => device.Upload(texture))), TaskScheduler.Default);
        return texture;

        UnpackedPicture Open()
        {
            var pixels = new NativeBytes(width * height * 4);
            using var deflate = new ZLibStream(new MemoryStream(bytes, 8, bytes.Length - 8), CompressionMode.Decompress);
            deflate.ReadExactly(pixels.All);
            return isLarge ? new(pixels, null, IsOpaque(pixels.All)) : new(pixels, UnpackedPicture.MakeCoarser(pixels.All, width, height), false);
        }
    }

    /// <summary>A sprite alone on its texture; its data says "pixelsPerUnit left bottom right top pivotX pivotY".</summary>
    internal static Sprite ReadSprite(Bundle bundle, BundleEntry entry, byte[] bytes)
    {
        var v = Numbers(entry.Data, 7);
        var texture = Unpack(bundle, entry, bytes, isAlone: true);
        return new Sprite(texture, null, new(v[1], v[2], v[3], v[4]), v[0]) { Name = entry.Name, Pivot = new(v[5], v[6]), OwnsTexture = true };
    }

    /// <summary>Many sprites on one texture; each line of the data says "name x y width height" and then the same as for a single one.</summary>
    internal static SpriteAtlas ReadAtlas(Bundle bundle, BundleEntry entry, byte[] bytes)
    {
        var atlas = new SpriteAtlas(ReadTexture(bundle, entry, bytes)) { Name = entry.Name };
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
