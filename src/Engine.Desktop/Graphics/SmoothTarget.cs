namespace Engine.Desktop;

/// <summary>A multisampled render target, which is resolved into a texture for anti-aliasing.</summary>
internal sealed unsafe class SmoothTarget
{
    private const int Samples = 4;

    private uint _frame, _color, _depth;
    private int _width, _height;

    /// <summary>Sets it as the render target.</summary>
    public void Bind(int width, int height)
    {
        if (_frame == 0)
            Make();
        GL.BindFramebuffer(GL.Framebuffer, _frame);
        if (_width == width && _height == height)
            return;
        (_width, _height) = (width, height);
        Allocate(_color, GL.Rgba8, GL.ColorAttachment0);
        Allocate(_depth, GL.DepthComponent24, GL.DepthAttachment);
    }

    /// <summary>Resolves it into a texture of the same size, which becomes the render target.</summary>
    public void BringInto(GpuTexture target, uint bits = GL.ColorBit)
    {
        target.BindAsTarget(_width, _height);
        GL.BindFramebuffer(GL.ReadFramebuffer, _frame);
        GL.Disable(GL.ScissorTest);
        GL.BlitFramebuffer(0, 0, _width, _height, 0, 0, _width, _height, bits, GL.Nearest);
    }

    private void Make()
    {
        uint made;
        var buffers = stackalloc uint[2];
        GL.GenFramebuffers(1, &made);
        GL.GenRenderbuffers(2, buffers);
        (_frame, _color, _depth) = (made, buffers[0], buffers[1]);
    }

    private void Allocate(uint buffer, uint format, uint place)
    {
        // Drivers that draw without a graphics card may offer fewer.
        int most;
        GL.GetIntegerv(GL.MaxSamples, &most);
        GL.BindRenderbuffer(GL.Renderbuffer, buffer);
        GL.RenderbufferStorageMultisample(GL.Renderbuffer, Math.Min(Samples, most), format, _width, _height);
        GL.FramebufferRenderbuffer(GL.Framebuffer, place, GL.Renderbuffer, buffer);
    }
}
