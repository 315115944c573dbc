namespace Engine.Desktop;

/// <summary>A picture in which the edges of meshes are smooth: it is drawn finer and then brought into a texture.</summary>
internal sealed unsafe class SmoothTarget
{
    private const int Samples = 4;

    private uint frame, color, depth;
    private int width, height;

    /// <summary>Makes this the target of what is drawn next.</summary>
    public void Bind(int width, int height)
    {
        if (frame == 0)
            Make();
        GL.BindFramebuffer(GL.Framebuffer, frame);
        if (this.width == width && this.height == height)
            return;
        (this.width, this.height) = (width, height);
        SetRoom(color, GL.Rgba8, GL.ColorAttachment0);
        SetRoom(depth, GL.DepthComponent24, GL.DepthAttachment);
    }

    /// <summary>Copies the picture into a target of its size, which is bound then.</summary>
    public void BringInto(GpuTexture target)
    {
        target.BindAsTarget(width, height);
        GL.BindFramebuffer(GL.ReadFramebuffer, frame);
        GL.Disable(GL.ScissorTest);
        GL.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, GL.ColorBit, GL.Nearest);
    }

    private void Make()
    {
        uint made;
        var buffers = stackalloc uint[2];
        GL.GenFramebuffers(1, &made);
        GL.GenRenderbuffers(2, buffers);
        (frame, color, depth) = (made, buffers[0], buffers[1]);
    }

    private void SetRoom(uint buffer, uint format, uint place)
    {
        GL.BindRenderbuffer(GL.Renderbuffer, buffer);
        GL.RenderbufferStorageMultisample(GL.Renderbuffer, Samples, format, width, height);
        GL.FramebufferRenderbuffer(GL.Framebuffer, place, GL.Renderbuffer, buffer);
    }
}
