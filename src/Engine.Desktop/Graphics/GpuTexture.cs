using System.Numerics;

namespace Engine.Desktop;

/// <summary>A texture on the graphics device, with a framebuffer when it is a render target.</summary>
internal sealed unsafe class GpuTexture
{
    private static readonly List<WeakReference<Texture>> Known = [];
    private static readonly Texture White = new(1, 1, [255, 255, 255, 255], "White") { KeepsPixels = true };

    // Not used by shaders, so that an upload never replaces a bound texture.
    private const int UploadUnit = 14;

    private readonly uint _id;
    private readonly int _window = GpuTrash.Window;
    private readonly int _maxSkippedLevels;
    private readonly bool _isDepth;
    private int _skippedLevels;
    private uint _framebuffer;
    private uint _depth;
    private bool _isFree;

    /// <summary>Uploads an image; works on any thread with an OpenGL context.</summary>
    /// <param name="mipLevels">See <see cref="Texture.MipLevels"/>.</param>
    public GpuTexture(Texture texture, ReadOnlySpan<byte> pixels, ReadOnlySpan<byte> mipLevels)
    {
        uint made;
        GL.GenTextures(1, &made);
        (_id, _isDepth) = (made, texture.IsDepth);
        Bind(UploadUnit);
        // Mipmaps prevent flicker in textures that are drawn smaller than they are.
        HasMipLevels = !mipLevels.IsEmpty;
        GL.TexParameteri(GL.Texture2D, GL.MinFilter, texture.IsNearest ? GL.Nearest : HasMipLevels ? GL.LinearMipmapLinear : GL.Linear);
        GL.TexParameteri(GL.Texture2D, GL.MagFilter, texture.IsNearest ? GL.Nearest : GL.Linear);
        GL.TexParameteri(GL.Texture2D, GL.WrapS, texture.Repeats ? GL.Repeat : GL.ClampToEdge);
        GL.TexParameteri(GL.Texture2D, GL.WrapT, texture.Repeats ? GL.Repeat : GL.ClampToEdge);
        if (texture.IsDepth)
            GL.TexImage2D(GL.Texture2D, 0, (int)GL.DepthComponent24, texture.Width, texture.Height, 0, GL.DepthComponent, GL.Float, null);
        else
            fixed (byte* data = pixels)
                GL.TexImage2D(GL.Texture2D, 0, (int)Format(texture).Kept, texture.Width, texture.Height, 0, Format(texture).Given, GL.UnsignedByte, data);
        if (texture.PixelSize == 1)
            for (var channel = GL.SwizzleR; channel <= GL.SwizzleA; channel++)
                GL.TexParameteri(GL.Texture2D, channel, (int)GL.Red);
        UploadMipLevels(texture.Width, texture.Height, mipLevels);
        // Lookup tables and render targets need exact values.
        if (!texture.IsNearest && !texture.IsTarget && !texture.KeepsPixels)
            _maxSkippedLevels = BitOperations.Log2((uint)Math.Max(texture.Width, texture.Height));
    }

    ~GpuTexture() => Free();

    /// <summary>The number of mip levels that are skipped in textures which are bound from now on.</summary>
    public static int SkippedLevels { get; set; }

    /// <summary>Whether the next triangles are completely covered, so that drawing doesn't wait for textures that are still loading.</summary>
    public static bool IsCovered { get; set; }

    /// <summary>Whether it is an empty depth buffer.</summary>
    public bool IsFar { get; set; }

    private bool HasMipLevels { get; set; }

    /// <summary>The device's texture, created or updated if necessary; none while there is nothing to show.</summary>
    public static GpuTexture? Of(Texture? texture)
    {
        if (!Alive(texture))
        {
            (texture?.Device as GpuTexture)?.Free();
            return null;
        }
        if (IsCovered && texture.IsUnderWay)
            return null;
        // Waits for the upload on the other thread, which may be about to set <see cref="Texture.Device"/>.
        var pixels = texture.Pixels;
        if (texture.Device is GpuTexture { _isFree: false } known && known._window == GpuTrash.Window)
        {
            if (texture.ChangedRows is var (first, end) && end > first && !pixels.IsEmpty)
                known.Upload(texture, first, end);
            return known;
        }
        if (pixels.IsEmpty && !texture.IsTarget)
            return null;
        var made = new GpuTexture(texture, pixels, texture.MipLevels);
        texture.Device = made;
        Keep(texture);
        return made;
    }

    /// <summary>Must be called on the main thread after a texture was uploaded.</summary>
    public static void Keep(Texture texture)
    {
        Known.Add(new(texture));
        texture.Uploaded();
    }

    /// <summary>Frees the device's copies of unloaded textures.</summary>
    public static void FreeGone()
    {
        for (var index = Known.Count - 1; index >= 0; index--)
        {
            if (Known[index].TryGetTarget(out var texture) && Alive(texture))
                continue;
            (texture?.Device as GpuTexture)?.Free();
            Known[index] = Known[^1];
            Known.RemoveAt(Known.Count - 1);
        }
    }

    /// <summary>Binds a texture to a unit; a white one in place of none.</summary>
    public static void Bind(GpuTexture? texture, int unit) => (texture ?? Of(White))!.Bind(unit);

    public void Bind(int unit)
    {
        GL.ActiveTexture(GL.Texture0 + (uint)unit);
        GL.BindTexture(GL.Texture2D, _id);
        if (Math.Min(SkippedLevels, _maxSkippedLevels) is var wanted && wanted != _skippedLevels)
            SkipLevels(wanted);
    }

    /// <summary>Sets the texture as the render target.</summary>
    public void BindAsTarget(int width, int height)
    {
        if (_framebuffer != 0)
        {
            GL.BindFramebuffer(GL.Framebuffer, _framebuffer);
            return;
        }
        uint frame, buffer;
        GL.GenFramebuffers(1, &frame);
        GL.BindFramebuffer(GL.Framebuffer, _framebuffer = frame);
        GL.FramebufferTexture2D(GL.Framebuffer, _isDepth ? GL.DepthAttachment : GL.ColorAttachment0, GL.Texture2D, _id, 0);
        if (_isDepth)
        {
            // Otherwise OpenGL 3.3 demands a colour buffer.
            GL.DrawBuffer(0);
            GL.ReadBuffer(0);
            return;
        }
        GL.GenRenderbuffers(1, &buffer);
        GL.BindRenderbuffer(GL.Renderbuffer, _depth = buffer);
        GL.RenderbufferStorage(GL.Renderbuffer, GL.DepthComponent24, width, height);
        GL.FramebufferRenderbuffer(GL.Framebuffer, GL.DepthAttachment, GL.Renderbuffer, buffer);
    }

    /// <summary>Copies the current render target.</summary>
    public void CopyTarget(int width, int height)
    {
        Bind(UploadUnit);
        GL.CopyTexSubImage2D(GL.Texture2D, 0, 0, 0, 0, 0, width, height);
    }

    private static (uint Kept, uint Given) Format(Texture texture) => texture.PixelSize == 1 ? (GL.R8, GL.Red) : (GL.Rgba8, GL.Rgba);

    private static void UploadMipLevels(int width, int height, ReadOnlySpan<byte> all)
    {
        fixed (byte* pixels = all)
        {
            var next = pixels;
            for (var level = 1; next is not null && (width > 1 || height > 1); level++)
            {
                (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
                GL.TexImage2D(GL.Texture2D, level, (int)GL.Rgba8, width, height, 0, GL.Rgba, GL.UnsignedByte, next);
                next += width * height * 4;
            }
        }
    }

    private void Upload(Texture texture, int first, int end)
    {
        Bind(UploadUnit);
        // The mip levels are generated from the largest one.
        if (_skippedLevels > 0)
            SetBaseLevel(0);
        fixed (byte* pixels = &texture.Pixels[first * texture.Width * texture.PixelSize])
            GL.TexSubImage2D(GL.Texture2D, 0, 0, first, texture.Width, end - first, Format(texture).Given, GL.UnsignedByte, pixels);
        if (HasMipLevels)
            GL.GenerateMipmap(GL.Texture2D);
        texture.Uploaded();
    }

    private void SkipLevels(int levels)
    {
        if (!HasMipLevels)
            GL.GenerateMipmap(GL.Texture2D);
        HasMipLevels = true;
        SetBaseLevel(levels);
    }

    private void SetBaseLevel(int levels) => GL.TexParameteri(GL.Texture2D, GL.BaseLevel, _skippedLevels = levels);

    private void Free()
    {
        if (_isFree)
            return;
        _isFree = true;
        GC.SuppressFinalize(this);
        if (_window != GpuTrash.Window)
            return;
        GpuTrash.Add(GpuThing.Texture, _id);
        GpuTrash.Add(GpuThing.Framebuffer, _framebuffer);
        GpuTrash.Add(GpuThing.Renderbuffer, _depth);
    }
}
