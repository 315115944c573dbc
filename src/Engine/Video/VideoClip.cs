using System.Buffers.Binary;
using SkiaSharp;

namespace Engine;

/// <summary>A video: frames of the same size with a constant frame rate, and an optional sound.</summary>
/// <remarks>The file contains width, height, frame rate and number of frames, then the length of each frame, then the frames as WebP images.</remarks>
public sealed class VideoClip : Asset
{
    private const int HeaderSize = 16;
    private const int LargestSide = 4096;

    private readonly byte[] _bytes;
    private readonly int[] _starts;

    /// <exception cref="InvalidDataException">The bytes are no film.</exception>
    public VideoClip(byte[] bytes, string name = "", AudioClip? sound = null)
    {
        (_bytes, Name, Sound) = (bytes, name, sound);
        var count = bytes.Length < HeaderSize ? 0 : Number(12);
        if (count < 1 || count > (bytes.Length - HeaderSize) / 4)
            throw Damaged();
        (Width, Height, Rate) = (Number(0), Number(4), BinaryPrimitives.ReadSingleLittleEndian(bytes.AsSpan(8)));
        _starts = new int[count + 1];
        _starts[0] = HeaderSize + 4 * count;
        for (var index = 0; index < count; index++)
        {
            var length = Number(HeaderSize + 4 * index);
            if (length < 0 || length > bytes.Length - _starts[index])
                throw Damaged();
            _starts[index + 1] = _starts[index] + length;
        }
        if (Width is < 1 or > LargestSide || Height is < 1 or > LargestSide || !(Rate > 0))
            throw Damaged();
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Frames per second.</summary>
    public float Rate { get; }

    public AudioClip? Sound { get; }

    public int FrameCount => _starts.Length - 1;

    /// <summary>In seconds.</summary>
    public float Length => FrameCount / Rate;

    /// <param name="frames">Each a WebP picture.</param>
    public static byte[] Pack(int width, int height, float rate, IReadOnlyList<byte[]> frames)
    {
        var packed = new byte[HeaderSize + 4 * frames.Count + frames.Sum(static frame => frame.Length)];
        BinaryPrimitives.WriteInt32LittleEndian(packed, width);
        BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(4), height);
        BinaryPrimitives.WriteSingleLittleEndian(packed.AsSpan(8), rate);
        BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(12), frames.Count);
        var place = HeaderSize + 4 * frames.Count;
        for (var index = 0; index < frames.Count; index++)
        {
            BinaryPrimitives.WriteInt32LittleEndian(packed.AsSpan(HeaderSize + 4 * index), frames[index].Length);
            frames[index].CopyTo(packed, place);
            place += frames[index].Length;
        }
        return packed;
    }

    /// <summary>Decodes a frame into the pixel format of textures; thread-safe.</summary>
    /// <exception cref="InvalidDataException">The picture is damaged.</exception>
    internal void Unpack(int frame, byte[] pixels)
    {
        using var file = new SKMemoryStream(_bytes[_starts[frame].._starts[frame + 1]]);
        using var codec = SKCodec.Create(file);
        using var picture = codec is null ? null : SKBitmap.Decode(codec, new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (picture is null)
            throw new InvalidDataException($"Picture {frame} of film '{Name}' can't be read.");
        var row = Width * 4;
        var from = picture.GetPixelSpan();
        for (var y = 0; y < Height; y++)
            from.Slice(y * picture.RowBytes, row).CopyTo(pixels.AsSpan((Height - 1 - y) * row));
    }

    private int Number(int at) => BinaryPrimitives.ReadInt32LittleEndian(_bytes.AsSpan(at));

    private InvalidDataException Damaged() => new($"Film '{Name}' can't be read: it is no film.");
}
