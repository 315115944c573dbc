using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>How pictures lie in bundles: lossless, small and quick to open.</summary>
public static class Picture
{
    /// <summary>Packs premultiplied pixels, the lowest row first.</summary>
    public static byte[] Pack(int width, int height, ReadOnlySpan<byte> pixels)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Flip(pixels, bitmap.GetPixelSpan(), width, height);
        using var pixmap = bitmap.PeekPixels();
        using var data = pixmap.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40));
        return data!.ToArray();
    }

    public static Texture Unpack(byte[] bytes, string name)
    {
        using var codec = SKCodec.Create(new SKMemoryStream(bytes)) ?? throw new InvalidDataException("it is no picture");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var bitmap = new SKBitmap(info);
        if (codec.GetPixels(info, bitmap.GetPixels()) is not SKCodecResult.Success)
            throw new InvalidDataException("its picture is damaged");
        var pixels = new byte[info.BytesSize];
        Flip(bitmap.GetPixelSpan(), pixels, info.Width, info.Height);
        return new Texture(info.Width, info.Height, pixels, name);
    }

    /// <summary>A sprite alone on its texture; its data says "pixelsPerUnit left bottom right top".</summary>
    internal static Asset ReadSprite(Bundle bundle, BundleEntry entry, byte[] bytes)
    {
        var texture = Unpack(bytes, entry.Name);
        var values = Numbers(entry.Data);
        return new Sprite(texture, null, new(values[1], values[2], values[3], values[4]), values[0]) { Name = entry.Name, OwnsTexture = true };
    }

    /// <summary>Many sprites on one texture; each line of the data says "name x y width height pixelsPerUnit left bottom right top".</summary>
    internal static Asset ReadAtlas(Bundle bundle, BundleEntry entry, byte[] bytes)
    {
        var atlas = new SpriteAtlas(Unpack(bytes, entry.Name)) { Name = entry.Name };
        foreach (var line in entry.Data.Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var space = line.IndexOf(' ');
            var v = Numbers(line[(space + 1)..]);
            atlas.Add(new Sprite(atlas.Texture, new Rect(v[0], v[1], v[2], v[3]), new(v[5], v[6], v[7], v[8]), v[4]) { Name = line[..space] });
        }
        return atlas;
    }

    private static float[] Numbers(string text) => [.. text.Split(' ').Select(part => float.Parse(part, CultureInfo.InvariantCulture))];

    private static void Flip(ReadOnlySpan<byte> from, Span<byte> to, int width, int height)
    {
        var row = width * 4;
        for (var y = 0; y < height; y++)
            from.Slice(y * row, row).CopyTo(to[((height - 1 - y) * row)..]);
    }
}
