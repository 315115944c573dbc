using NVorbis;

namespace Engine;

/// <summary>Unpacks a long clip a little ahead of what is heard, on the thread of <see cref="AudioFeeder"/>.</summary>
internal sealed class StreamedReader : IClipReader
{
    private const int Ahead = 1 << 16;

    private readonly object gate = new();
    private readonly float[] ring = new float[Ahead * 2];
    private readonly float[] chunk = new float[8192];
    private readonly VorbisReader reader;
    private readonly int channels;
    private readonly long frames;
    private long written;
    private long read;
    private long unpacked;
    private bool isDisposed;

    public StreamedReader(AudioClip clip)
    {
        reader = clip.Open();
        channels = clip.Channels;
        frames = clip.FrameCount;
        Feed();
        AudioFeeder.Add(this);
    }

    public int Read(Span<float> stereo)
    {
        lock (gate)
        {
            var count = (int)Math.Min(stereo.Length / 2, written - read);
            for (var index = 0; index < count; index++)
            {
                var place = (int)((read + index) % Ahead) * 2;
                stereo[index * 2] = ring[place];
                stereo[index * 2 + 1] = ring[place + 1];
            }
            read += count;
            // A feeder that is late gives silence, not an end.
            if (count < stereo.Length / 2 && unpacked < frames)
            {
                stereo[(count * 2)..].Clear();
                return stereo.Length / 2;
            }
            return count;
        }
    }

    public void Seek(long frame)
    {
        lock (gate)
        {
            if (isDisposed)
                return;
            frame = Math.Clamp(frame, 0, frames);
            reader.SamplePosition = frame;
            unpacked = frame;
            written = read = 0;
        }
        Feed();
    }

    /// <summary>Fills what is free; returns false once the reader is no longer needed.</summary>
    public bool Feed()
    {
        while (true)
        {
            lock (gate)
            {
                if (isDisposed)
                    return false;
                var free = Ahead - (int)(written - read);
                var wanted = Math.Min(free, chunk.Length / channels);
                if (wanted < chunk.Length / channels || unpacked >= frames)
                    return true;
                var count = reader.ReadSamples(chunk, 0, wanted * channels) / channels;
                if (count <= 0)
                {
                    unpacked = frames;
                    return true;
                }
                for (var index = 0; index < count; index++)
                {
                    var place = (int)((written + index) % Ahead) * 2;
                    ring[place] = chunk[index * channels];
                    ring[place + 1] = chunk[index * channels + channels - 1];
                }
                written += count;
                unpacked += count;
            }
        }
    }

    public void Dispose()
    {
        lock (gate)
        {
            if (isDisposed)
                return;
            isDisposed = true;
            reader.Dispose();
        }
    }
}
