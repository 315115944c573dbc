namespace Engine;

/// <summary>The samples of a short clip. They are decoded on another thread, and can be played before all are ready.</summary>
internal sealed class UnpackedSound
{
    private readonly AudioClip _clip;
    private readonly Task _work;
    private long _ready;

    public UnpackedSound(AudioClip clip)
    {
        _clip = clip;
        Samples = new float[clip.FrameCount * clip.Channels];
        _work = Task.Run(Unpack);
    }

    public float[] Samples { get; }

    /// <summary>The number of decoded frames.</summary>
    public long Ready
    {
        get
        {
            // Without a device, nothing is played in real time, so it is safe to block.
            if (!AudioOutput.HasDevice)
                _work.Wait();
            return Volatile.Read(ref _ready);
        }
    }

    private void Unpack()
    {
        try
        {
            using var reader = _clip.Open();
            for (int read, done = 0; done < Samples.Length; done += read)
            {
                if ((read = reader.ReadSamples(Samples, done, Math.Min(Samples.Length - done, 8192))) <= 0)
                    break;
                Volatile.Write(ref _ready, (done + read) / _clip.Channels);
            }
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"Sound '{_clip.Name}' can't be read: {failure.Message}");
        }
        Volatile.Write(ref _ready, _clip.FrameCount);
    }
}
