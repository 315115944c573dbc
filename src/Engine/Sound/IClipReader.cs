namespace Engine;

/// <summary>Reads a clip as interleaved stereo samples, from any position.</summary>
internal interface IClipReader : IDisposable
{
    /// <summary>Whether it continues with the first frame after the last one.</summary>
    bool Loops { get; set; }

    /// <summary>Fills the buffer as far as possible and returns the number of frames: 0 at the end of the clip, −1 when more are still being decoded.</summary>
    int Read(Span<float> stereo);

    void Seek(long frame);
}
