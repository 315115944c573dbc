namespace Engine.Desktop;

// Uploads images before they are first drawn.
internal sealed partial class GraphicsDevice
{
    /// <summary>Uploads images on another thread; without it, the main thread uploads a few in each frame.</summary>
    private readonly Uploader? _uploader;

    public async Task<UnpackedPicture?> Take(Texture texture, Task<UnpackedPicture?> unpacking)
    {
        if (await unpacking.ConfigureAwait(false) is not { } picture)
            return null;
        if (_uploader is null)
            // Spread over several frames, since uploading all images of a new place at once would cause a long frame.
            MainThread.Post(() => FrameBudget.Uploading.Run(() => GpuTexture.Of(texture)));
        else if ((texture.Device = await _uploader.Upload(texture, picture).ConfigureAwait(false)) is not null)
            MainThread.Post(() => GpuTexture.Keep(texture));
        return picture;
    }
}
