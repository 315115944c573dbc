namespace Engine;

/// <summary>Reads a clip that is decoded in memory.</summary>
internal sealed class UnpackedReader(AudioClip clip) : IClipReader
{
    private readonly UnpackedSound _sound = clip.Unpacked;
    private long _frame;

    public bool Loops { get; set; }

    public int Read(Span<float> stereo)
    {
        var done = 0;
        while (done < stereo.Length / 2)
        {
            if (_frame >= clip.FrameCount && Loops)
                _frame = 0;
            var count = (int)Math.Min(stereo.Length / 2 - done, _sound.Ready - _frame);
            if (count <= 0)
                break;
            Copy(stereo.Slice(done * 2, count * 2));
            done += count;
        }
        return done == 0 && _frame < clip.FrameCount ? -1 : done;
    }

    public void Seek(long to) => _frame = Math.Clamp(to, 0, clip.FrameCount);

    public void Dispose() { }

    private void Copy(Span<float> stereo)
    {
        if (clip.Channels == 2)
            _sound.Samples.AsSpan((int)_frame * 2, stereo.Length).CopyTo(stereo);
        else
            for (var index = 0; index < stereo.Length / 2; index++)
                stereo[index * 2] = stereo[index * 2 + 1] = _sound.Samples[_frame + index];
        _frame += stereo.Length / 2;
    }
}
