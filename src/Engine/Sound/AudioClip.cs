using NVorbis;

namespace Engine;

/// <summary>A recorded sound in Ogg Vorbis. Short ones are unpacked once, long ones while they play; the game never waits for either.</summary>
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

    /// <summary>The name that variants share: "click" of "click_1" and "click_2".</summary>
    public string Family => Name.LastIndexOf('_') is > 0 and var end && int.TryParse(Name.AsSpan(end + 1), out _) ? Name[..end] : Name;

    internal long FrameCount { get; }

    internal bool IsStreamed => Length > LongestUnpacked;

    internal UnpackedSound Unpacked => _unpacked ??= new(this);

    /// <summary>Reads the whole sound.</summary>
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

    /// <summary>Opens the sound at any of its frames.</summary>
    internal VorbisReader OpenAt(long frame)
    {
        var skipped = new float[2048];
        // The decoder knows where it is once it has read a whole page, and must not have gone too far by then.
        var reader = new VorbisReader(new OggPages(_ogg, frame - skipped.Length), closeOnDispose: true);
        while (frame - reader.SamplePosition is > 0 and var left && reader.ReadSamples(skipped, 0, (int)Math.Min(skipped.Length, left * Channels)) > 0) { }
        return reader;
    }
}
