namespace Engine.Desktop;

// How pictures come to the device before they are drawn.
internal sealed partial class GraphicsDevice
{
    private readonly Uploader? _uploader;

    public async Task<UnpackedPicture?> Take(Texture texture, Task<UnpackedPicture?> unpacking)
    {
        if (await unpacking.ConfigureAwait(false) is not { } picture)
            return null;
        if (_uploader is null)
            // In the frame that first draws a place, all its pictures together would take too long.
            MainThread.Post(() => FrameShare.Uploading.Run(() => GpuTexture.Of(texture)));
        else if ((texture.Device = await _uploader.Upload(texture, picture).ConfigureAwait(false)) is not null)
            MainThread.Post(() => GpuTexture.Keep(texture));
        return picture;
    }
}
