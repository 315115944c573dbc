namespace Engine;

/// <summary>Hands out a clip's sound from any place on, as left and right in turn.</summary>
internal interface IClipReader : IDisposable
{
    /// <summary>Whether the first frame follows the last one.</summary>
    bool Loops { get; set; }

    /// <summary>Fills as much as the clip still has and returns the number of frames: 0 at its end, −1 when more will be there in a moment.</summary>
    int Read(Span<float> stereo);

    void Seek(long frame);
}
