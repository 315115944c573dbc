namespace Engine;

/// <summary>Reads a clip that lies unpacked in memory.</summary>
internal sealed class UnpackedReader(AudioClip clip) : IClipReader
{
    private readonly float[] samples = clip.Samples;
    private long frame;

    public int Read(Span<float> stereo)
    {
        var count = (int)Math.Min(stereo.Length / 2, clip.FrameCount - frame);
        if (clip.Channels == 2)
            samples.AsSpan((int)frame * 2, count * 2).CopyTo(stereo);
        else
            for (var index = 0; index < count; index++)
                stereo[index * 2] = stereo[index * 2 + 1] = samples[frame + index];
        frame += count;
        return count;
    }

    public void Seek(long to) => frame = Math.Clamp(to, 0, clip.FrameCount);

    public void Dispose() { }
}
