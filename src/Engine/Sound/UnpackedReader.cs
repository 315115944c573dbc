namespace Engine;

/// <summary>Reads a clip that lies unpacked in memory.</summary>
internal sealed class UnpackedReader(AudioClip clip) : IClipReader
{
    private readonly UnpackedSound sound = clip.Unpacked;
    private long frame;

    public bool Loops { get; set; }

    public int Read(Span<float> stereo)
    {
        var done = 0;
        while (done < stereo.Length / 2)
        {
            if (frame >= clip.FrameCount && Loops)
                frame = 0;
            var count = (int)Math.Min(stereo.Length / 2 - done, sound.Ready - frame);
            if (count <= 0)
                break;
            Copy(stereo.Slice(done * 2, count * 2));
            done += count;
        }
        return done == 0 && frame < clip.FrameCount ? -1 : done;
    }

    public void Seek(long to) => frame = Math.Clamp(to, 0, clip.FrameCount);

    public void Dispose() { }

    private void Copy(Span<float> stereo)
    {
        if (clip.Channels == 2)
            sound.Samples.AsSpan((int)frame * 2, stereo.Length).CopyTo(stereo);
        else
            for (var index = 0; index < stereo.Length / 2; index++)
                stereo[index * 2] = stereo[index * 2 + 1] = sound.Samples[frame + index];
        frame += stereo.Length / 2;
    }
}
