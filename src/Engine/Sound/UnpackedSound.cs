namespace Engine;

/// <summary>A short clip's sound in memory. It is unpacked on another thread, and can be heard from the first samples on.</summary>
internal sealed class UnpackedSound
{
    private readonly AudioClip clip;
    private readonly Task work;
    private long ready;

    public UnpackedSound(AudioClip clip)
    {
        this.clip = clip;
        Samples = new float[clip.FrameCount * clip.Channels];
        work = Task.Run(Unpack);
    }

    public float[] Samples { get; }

    /// <summary>How many frames are there.</summary>
    public long Ready
    {
        get
        {
            // Without a device time doesn't pass by itself, so there is nothing to miss.
            if (!AudioOutput.HasDevice)
                work.Wait();
            return Volatile.Read(ref ready);
        }
    }

    private void Unpack()
    {
        try
        {
            using var reader = clip.Open();
            for (int read, done = 0; done < Samples.Length; done += read)
            {
                if ((read = reader.ReadSamples(Samples, done, Math.Min(Samples.Length - done, 8192))) <= 0)
                    break;
                Volatile.Write(ref ready, (done + read) / clip.Channels);
            }
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error($"Sound '{clip.Name}' can't be read: {failure.Message}");
        }
        Volatile.Write(ref ready, clip.FrameCount);
    }
}
