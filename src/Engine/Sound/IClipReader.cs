namespace Engine;

/// <summary>Hands out a clip's sound from any place on, as left and right in turn.</summary>
internal interface IClipReader : IDisposable
{
    /// <summary>Fills as much as the clip still has and returns the number of frames.</summary>
    int Read(Span<float> stereo);

    void Seek(long frame);
}
