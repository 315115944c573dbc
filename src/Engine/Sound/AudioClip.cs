using NVorbis;

namespace Engine;

/// <summary>A recorded sound in Ogg Vorbis. Short ones are unpacked once, long ones while they play.</summary>
public sealed class AudioClip : Asset
{
    private const double LongestUnpacked = 8;

    private readonly byte[] ogg;
    private readonly Lazy<float[]> samples;

    /// <exception cref="InvalidDataException">The bytes are no sound.</exception>
    public AudioClip(byte[] ogg, string name = "")
    {
        this.ogg = ogg;
        Name = name;
        try
        {
            using var reader = Open();
            Length = (float)reader.TotalTime.TotalSeconds;
            FrameCount = reader.TotalSamples;
            Channels = reader.Channels;
            Rate = reader.SampleRate;
        }
        catch (Exception failure) when (failure is not InvalidDataException)
        {
            throw new InvalidDataException($"Sound '{name}' can't be read: {failure.Message}", failure);
        }
        samples = new(Unpack);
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

    internal float[] Samples => samples.Value;

    internal VorbisReader Open() => new(new MemoryStream(ogg, writable: false), closeOnDispose: true);

    private float[] Unpack()
    {
        using var reader = Open();
        var unpacked = new float[FrameCount * Channels];
        for (int read, done = 0; done < unpacked.Length; done += read)
            if ((read = reader.ReadSamples(unpacked, done, Math.Min(unpacked.Length - done, 32768))) <= 0)
                break;
        return unpacked;
    }
}
