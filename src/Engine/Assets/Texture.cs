namespace Engine;

/// <summary>An image for the graphics device: RGBA bytes with premultiplied alpha, bottom row first.</summary>
public sealed class Texture : Asset
{
    private Task<UnpackedPicture?>? _unpacking;
    private readonly Silhouette? _silhouette;
    private byte[]? _pixels;

    /// <param name="pixelSize">See <see cref="PixelSize"/>.</param>
    public Texture(int width, int height, byte[]? pixels = null, string name = "", int pixelSize = 4)
    {
        PixelSize = pixelSize;
        Width = width;
        Height = height;
        _pixels = pixels;
        Name = name;
        ChangedRows = (0, height);
        if (pixels is not null && pixels.Length != width * height * pixelSize)
            throw new ArgumentException($"Texture '{name}' of {width} × {height} needs {width * height * pixelSize} bytes, not {pixels.Length}.");
    }

    /// <summary>An image that is decompressed and uploaded on other threads; reading its bytes waits for that.</summary>
    /// <param name="silhouette">Complete once the image is decompressed; none if no pixel is transparent.</param>
    internal Texture(int width, int height, string name, Silhouette? silhouette, Task<UnpackedPicture?> unpacking) : this(width, height, name: name)
    {
        (_silhouette, IsOpaque) = (silhouette, silhouette is null);
        ChangedRows = default;
        _unpacking = Graphics.Device?.Take(this, unpacking) ?? unpacking;
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>In bytes: 4, or 1 when all channels have the same value, as in white letters.</summary>
    public int PixelSize { get; }

    /// <summary>The bytes to upload; empty once the device has them, and for a render target.</summary>
    public Span<byte> Pixels => Unpacked is { } picture ? picture.Pixels.All : _pixels;

    /// <summary>The mip levels below the full size, one after the other, down to a single pixel; or empty.</summary>
    public ReadOnlySpan<byte> MipLevels => Unpacked?.MipLevels is { } levels ? levels.All : default;

    /// <summary>Whether it is sampled with nearest-neighbour instead of linear filtering.</summary>
    public bool IsNearest { get; init; }

    public bool Repeats { get; init; }

    /// <summary>Keeps the bytes after the upload, for pictures that are read or changed again.</summary>
    public bool KeepsPixels { get; init; }

    /// <summary>Whether no pixel is transparent.</summary>
    public bool IsOpaque { get; }

    /// <summary>Whether the renderer may draw into it.</summary>
    public bool IsTarget { get; init; }

    /// <summary>Whether it is a depth buffer instead of a colour target: 0 is near, 1 far.</summary>
    public bool IsDepth { get; init; }

    /// <summary>Incremented on every change of the bytes.</summary>
    public int Version { get; private set; }

    /// <summary>The graphics device's copy, which the device frees after the texture was unloaded.</summary>
    public object? Device { get; set; }

    /// <summary>The rows that must be uploaded again, counted from the lowest.</summary>
    public (int First, int End) ChangedRows { get; private set; }

    /// <summary>Whether the image is still being decompressed or uploaded, so that drawing it would block.</summary>
    public bool IsUnderWay => _unpacking is { IsCompleted: false };

    private UnpackedPicture? Unpacked => _unpacking?.GetAwaiter().GetResult();

    /// <summary>Whether a place in texture coordinates, or one close to it, is opaque. Of images that come from no bundle this isn't known, and all of them counts.</summary>
    internal bool IsOpaqueAt(float u, float v)
    {
        _unpacking?.Wait();
        return _silhouette?.Contains(u, v) ?? true;
    }

    public void Change(byte[] pixels)
    {
        Replace(pixels);
        ChangedRows = (0, Height);
        Version++;
    }

    /// <summary>Must be called after rows of <see cref="Pixels"/> were written in place, which needs <see cref="KeepsPixels"/>.</summary>
    public void ChangeRows(int first, int count)
    {
        var (from, end) = ChangedRows;
        ChangedRows = from == end ? (first, first + count) : (Math.Min(from, first), Math.Max(end, first + count));
        Version++;
    }

    /// <summary>Called by the device once it has the bytes.</summary>
    public void Uploaded()
    {
        ChangedRows = default;
        if (!KeepsPixels)
            Replace(null);
    }

    protected override void OnUnload() => Replace(null);

    private void Replace(byte[]? pixels)
    {
        _unpacking?.ContinueWith(static unpacked => unpacked.Result?.Dispose());
        (_unpacking, _pixels) = (null, pixels);
    }
}
