using NVorbis;

namespace Engine;

/// <summary>A sound in Ogg Vorbis. Short ones are decoded once, long ones are streamed, both on other threads.</summary>
public sealed class AudioClip : Asset
{
    private const double LongestUnpacked = 8;

    private readonly byte[] _ogg;
    private UnpackedSound? _unpacked;

    /// <exception cref="InvalidDataException">The bytes are no sound.</exception>
    public AudioClip(byte[] ogg, string name = "")
    {
        _ogg = ogg;
        Name = name;
        if (!OggHeader.TryRead(ogg, out var header))
            throw new InvalidDataException($"Sound '{name}' can't be read: it is no Ogg Vorbis file.");
        (Channels, Rate, FrameCount) = (header.Channels, header.Rate, header.FrameCount);
        Length = (float)FrameCount / Rate;
    }

    /// <summary>In seconds.</summary>
    public float Length { get; }

    public int Rate { get; }

    /// <summary>1 or 2.</summary>
    public int Channels { get; }

    /// <summary>The name without the number of a variant: "click" for "click_1" and "click_2".</summary>
    public string Family => Name.LastIndexOf('_') is > 0 and var end && int.TryParse(Name.AsSpan(end + 1), out _) ? Name[..end] : Name;

    internal long FrameCount { get; }

    internal bool IsStreamed => Length > LongestUnpacked;

    internal UnpackedSound Unpacked => _unpacked ??= new(this);

    /// <summary>Decodes the whole sound to validate it.</summary>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public void Check()
    {
        try
        {
            using var reader = Open();
            var chunk = new float[8192];
            while (reader.ReadSamples(chunk, 0, chunk.Length) > 0) { }
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            throw new InvalidDataException($"Sound '{Name}' can't be read: {failure.Message}", failure);
        }
    }

    internal VorbisReader Open() => new(new MemoryStream(_ogg, writable: false), closeOnDispose: true);

    /// <summary>Opens a decoder at a given frame.</summary>
    internal VorbisReader OpenAt(long frame)
    {
        var skipped = new float[2048];
        // The decoder only knows its position after it has read a whole page, and must not be past the frame by then.
        var reader = new VorbisReader(new OggPages(_ogg, frame - skipped.Length), closeOnDispose: true);
        while (frame - reader.SamplePosition is > 0 and var left && reader.ReadSamples(skipped, 0, (int)Math.Min(skipped.Length, left * Channels)) > 0) { }
        return reader;
    }
}
