using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>Collects the objects that finalizers release, since only the main thread may delete them.</summary>
internal static unsafe class GpuTrash
{
    private static readonly ConcurrentQueue<(GpuThing Kind, uint Id)> Waiting = new();

    /// <summary>The number of the current window; objects of earlier windows were deleted with them.</summary>
    public static int Window { get; private set; }

    public static void CloseWindow()
    {
        Waiting.Clear();
        Window++;
    }

    public static void Add(GpuThing kind, uint id)
    {
        if (id != 0)
            Waiting.Enqueue((kind, id));
    }

    public static void Empty()
    {
        if (Waiting.IsEmpty)
            return;
        while (Waiting.TryDequeue(out var thing))
        {
            var id = thing.Id;
            switch (thing.Kind)
            {
                case GpuThing.Texture:
                    GL.DeleteTextures(1, &id);
                    break;
                case GpuThing.Buffer:
                    GL.DeleteBuffers(1, &id);
                    break;
                case GpuThing.VertexArray:
                    GL.DeleteVertexArrays(1, &id);
                    break;
                case GpuThing.Framebuffer:
                    GL.DeleteFramebuffers(1, &id);
                    break;
                case GpuThing.Renderbuffer:
                    GL.DeleteRenderbuffers(1, &id);
                    break;
            }
        }
        // A frame that isn't drawn sends nothing else to the device.
        GL.Flush();
    }
}
