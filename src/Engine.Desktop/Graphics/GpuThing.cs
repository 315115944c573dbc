namespace Engine.Desktop;

/// <summary>The kinds of objects on the graphics device.</summary>
internal enum GpuThing
{
    Texture,
    Buffer,
    VertexArray,
    Framebuffer,
    Renderbuffer,
}
