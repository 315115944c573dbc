using System.Numerics;

namespace Engine;

/// <summary>Draws outside the frame. Without a window, its methods do nothing.</summary>
public static class Graphics
{
    private const int MaxIdle = 32;

    private static readonly List<Texture> Idle = [];

    /// <summary>Values for every shader; those of materials take precedence.</summary>
    public static ShaderValues Globals { get; private set; } = new();

    internal static IGraphicsDevice? Device { get; set; }

    /// <summary>The render target that was written last.</summary>
    internal static Texture? LastTarget { get; set; }

    /// <summary>Draws a texture into a target with a material's shader: a single pass, or all of them one after the other.</summary>
    public static void Blit(Texture source, Texture target, Material? material = null, int pass = -1)
    {
        LastTarget = target;
        Device?.Blit(source, target, material, pass);
    }

    /// <summary>Clears a target and draws triangles into it.</summary>
    /// <param name="toPicture">Transforms the points to clip space: -1 to 1 across and up.</param>
    /// <param name="camera">The camera for the meshes in the list; without it, they are left out.</param>
    public static void Draw(DrawList list, in Matrix4x4 toPicture, Texture target, Camera? camera = null)
    {
        LastTarget = target;
        Device?.Draw(list, toPicture, target, camera);
    }

    /// <summary>Reads back a target's pixels; transparent without a window.</summary>
    public static byte[] Read(Texture texture) => Device?.Read(texture) ?? new byte[texture.Width * texture.Height * 4];

    /// <summary>A render target from the pool; return it with <see cref="Release"/>.</summary>
    public static Texture GetTemporary(int width, int height)
    {
        for (var index = 0; index < Idle.Count; index++)
        {
            var found = Idle[index];
            if (found.Width != width || found.Height != height)
                continue;
            Idle.RemoveAt(index);
            return found;
        }
        return new(Math.Max(1, width), Math.Max(1, height), name: "Temporary") { IsTarget = true };
    }

    public static void Release(Texture? temporary)
    {
        if (!Alive(temporary) || Idle.Contains(temporary))
            return;
        Idle.Add(temporary);
        if (Idle.Count <= MaxIdle)
            return;
        Idle[0].Unload();
        Idle.RemoveAt(0);
    }

    internal static void Reset()
    {
        foreach (var target in Idle)
            target.Unload();
        Idle.Clear();
        Globals = new();
        LastTarget = null;
        CanvasLayer.All.Clear();
        CanvasTree.Reset();
        Camera.Reset();
        RenderSettings.Reset();
    }
}
