using System.Numerics;

namespace Engine;

/// <summary>What the window's graphics device offers the engine for drawing outside the frame.</summary>
internal interface IGraphicsDevice
{
    void Blit(Texture source, Texture target, Material? material, int pass);

    void Draw(DrawList list, in Matrix4x4 toPicture, Texture target, Camera? camera);

    /// <summary>Uploads an image before it is first drawn, without blocking the caller.</summary>
    /// <returns>The image, as soon as no other thread uses it; null if it couldn't be read.</returns>
    Task<UnpackedPicture?> Take(Texture texture, Task<UnpackedPicture?> unpacking);

    /// <summary>The pixels as <see cref="Texture.Pixels"/> holds them.</summary>
    byte[] Read(Texture texture);
}
