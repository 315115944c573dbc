namespace Engine.Desktop;

/// <summary>The kinds of things that live on the graphics device.</summary>
internal enum GpuThing
{
    Texture,
    Buffer,
    VertexArray,
    Framebuffer,
    Renderbuffer,
}
