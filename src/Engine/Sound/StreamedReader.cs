using NVorbis;

namespace Engine;

/// <summary>Unpacks a long clip a little ahead of what is heard, on the thread of <see cref="AudioFeeder"/>.</summary>
internal sealed class StreamedReader : IClipReader
{
    private const int Ahead = 1 << 16;

    private readonly object gate = new();
    private readonly AudioClip clip;
    private readonly float[] ring = new float[Ahead * 2];
    private readonly float[] chunk = new float[4096];
    private VorbisReader? reader;
    private long written;
    private long read;
    private long unpacked;
    private long seekTo = -1;
    private volatile bool isAtEnd;
    private volatile bool isDisposed;

    public StreamedReader(AudioClip clip)
    {
        this.clip = clip;
        AudioFeeder.Add(this);
    }

    public bool Loops { get; set; }

    public int Read(Span<float> stereo)
    {
        if (!AudioOutput.HasDevice)
            Feed();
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
            return count == 0 && !isAtEnd ? -1 : count;
        }
    }

    public void Seek(long frame)
    {
        lock (gate)
        {
            seekTo = Math.Clamp(frame, 0, clip.FrameCount);
            written = read = 0;
            isAtEnd = false;
        }
        AudioFeeder.Wake(this);
    }

    /// <summary>Fills what is free; returns false once the reader is no longer needed. Only one thread at a time calls it.</summary>
    public bool Feed()
    {
        try
        {
            // Only the finished samples go in under the lock: the sound thread must never wait for the unpacking.
            while (!isDisposed && Prepare() is > 0 and var wanted)
            {
                var count = reader!.ReadSamples(chunk, 0, wanted * clip.Channels) / clip.Channels;
                lock (gate)
                    Store(count);
            }
            if (!isDisposed)
                return true;
            reader?.Dispose();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"Sound '{clip.Name}' can't be read on: {failure.Message}");
            isAtEnd = true;
        }
        return false;
    }

    public void Dispose()
    {
        isDisposed = true;
        AudioFeeder.Wake(this);
    }

    private int Prepare()
    {
        long start;
        lock (gate)
        {
            start = seekTo;
            seekTo = -1;
            if (reader is null && start < 0)
                start = 0;
            else if (start < 0 && unpacked >= clip.FrameCount)
            {
                if (!Loops)
                {
                    isAtEnd = true;
                    return 0;
                }
                start = 0;
            }
        }
        if (start >= 0)
        {
            reader?.Dispose();
            reader = clip.OpenAt(unpacked = start);
        }
        lock (gate)
            return Ahead - (int)(written - read) is var free && free >= chunk.Length / clip.Channels ? chunk.Length / clip.Channels : 0;
    }

    private void Store(int count)
    {
        // Another place was asked for meanwhile.
        if (seekTo >= 0)
            return;
        if (count <= 0)
            unpacked = clip.FrameCount;
        for (var index = 0; index < count; index++)
        {
            var place = (int)((written + index) % Ahead) * 2;
            ring[place] = chunk[index * clip.Channels];
            ring[place + 1] = chunk[index * clip.Channels + clip.Channels - 1];
        }
        written += Math.Max(0, count);
        unpacked += Math.Max(0, count);
    }
}
