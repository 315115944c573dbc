using NVorbis;

namespace Engine;

/// <summary>Decodes a long clip slightly ahead of the playback, on the thread of <see cref="AudioFeeder"/>.</summary>
internal sealed class StreamedReader : IClipReader
{
    private const int Ahead = 1 << 16;

    private readonly object _gate = new();
    private readonly AudioClip _clip;
    private readonly float[] _chunk = new float[4096];
    private VorbisReader? _reader;
    private float[]? _ring;
    private long _written;
    private long _read;
    private long _unpacked;
    private long _seekTo = -1;
    private volatile bool _isAtEnd;
    private volatile bool _isDisposed;

    public StreamedReader(AudioClip clip)
    {
        _clip = clip;
        AudioFeeder.Add(this);
    }

    public bool Loops { get; set; }

    public int Read(Span<float> stereo)
    {
        if (!AudioOutput.HasDevice)
            Feed();
        lock (_gate)
        {
            var count = (int)Math.Min(stereo.Length / 2, _written - _read);
            for (var index = 0; index < count; index++)
            {
                var place = (int)((_read + index) % Ahead) * 2;
                stereo[index * 2] = _ring![place];
                stereo[index * 2 + 1] = _ring[place + 1];
            }
            _read += count;
            if (count > 0 || _isAtEnd)
                return count;
        }
        AudioFeeder.Add(this);
        return -1;
    }

    public void Seek(long frame)
    {
        lock (_gate)
        {
            _seekTo = Math.Clamp(frame, 0, _clip.FrameCount);
            _written = _read = 0;
            _isAtEnd = false;
        }
    }

    /// <summary>Fills the free part of the buffer; returns false once the reader is no longer needed. Never called by two threads at once.</summary>
    public bool Feed()
    {
        try
        {
            // Allocated here, since allocating half a megabyte would block the thread that starts the clip.
            _ring ??= new float[Ahead * 2];
            // Decodes and copies outside the lock, for which the audio thread waits.
            while (!_isDisposed && Prepare() is > 0 and var wanted)
            {
                var count = _reader!.ReadSamples(_chunk, 0, wanted * _clip.Channels) / _clip.Channels;
                Store(count);
                lock (_gate)
                    Offer(count);
            }
            if (!_isDisposed)
                return true;
            _reader?.Dispose();
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"Sound '{_clip.Name}' can't be read on: {failure.Message}");
            _isAtEnd = true;
        }
        return false;
    }

    public void Dispose() => _isDisposed = true;

    private int Prepare()
    {
        long start;
        lock (_gate)
        {
            start = _seekTo;
            _seekTo = -1;
            if (_reader is null && start < 0)
                start = 0;
            else if (start < 0 && _unpacked >= _clip.FrameCount)
            {
                if (!Loops)
                {
                    _isAtEnd = true;
                    return 0;
                }
                (start, _isAtEnd) = (0, false);
            }
        }
        if (start >= 0)
        {
            _reader?.Dispose();
            _reader = _clip.OpenAt(_unpacked = start);
        }
        lock (_gate)
            return Ahead - (int)(_written - _read) is var free && free >= _chunk.Length / _clip.Channels ? _chunk.Length / _clip.Channels : 0;
    }

    // Overwrites only what was read already.
    private void Store(int count)
    {
        for (var index = 0; index < count; index++)
        {
            var place = (int)((_written + index) % Ahead) * 2;
            _ring![place] = _chunk[index * _clip.Channels];
            _ring[place + 1] = _chunk[index * _clip.Channels + _clip.Channels - 1];
        }
    }

    private void Offer(int count)
    {
        // Another seek was requested in the meantime.
        if (_seekTo >= 0)
            return;
        if (count <= 0)
            _unpacked = _clip.FrameCount;
        _written += Math.Max(0, count);
        _unpacked += Math.Max(0, count);
    }
}
