using System.Numerics;

namespace Engine;

/// <summary>Draws pictures outside the frame. Without a window all of it does nothing.</summary>
public static class Graphics
{
    private const int MostIdle = 32;

    private static readonly List<Texture> Idle = [];

    /// <summary>Values that every shader sees, under the material's.</summary>
    public static ShaderValues Globals { get; private set; } = new();

    internal static IGraphicsDevice? Device { get; set; }

    /// <summary>The target that was written last.</summary>
    internal static Texture? LastTarget { get; set; }

    /// <summary>Copies a picture into a target through a material's shader: one pass, or all of them one over the other.</summary>
    public static void Blit(Texture source, Texture target, Material? material = null, int pass = -1)
    {
        LastTarget = target;
        Device?.Blit(source, target, material, pass);
    }

    /// <summary>Draws triangles into a target.</summary>
    /// <param name="toPicture">Takes their points to the picture: -1 to 1 across and up.</param>
    /// <param name="camera">Shows the meshes between them; without it they are left out.</param>
    public static void Draw(DrawList list, in Matrix4x4 toPicture, Texture target, bool clear = true, Camera? camera = null)
    {
        LastTarget = target;
        Device?.Draw(list, toPicture, target, clear, camera);
    }

    /// <summary>The pixels of a target as they are now; transparent without a window.</summary>
    public static byte[] Read(Texture texture) => Device?.Read(texture) ?? new byte[texture.Width * texture.Height * 4];

    /// <summary>A target from the pool; give it back with <see cref="Release"/>.</summary>
    public static Texture GetTemporary(int width, int height, bool isNearest = false)
    {
        for (var index = 0; index < Idle.Count; index++)
        {
            var found = Idle[index];
            if (found.Width != width || found.Height != height || found.IsNearest != isNearest)
                continue;
            Idle.RemoveAt(index);
            return found;
        }
        return new(Math.Max(1, width), Math.Max(1, height), name: "Temporary") { IsTarget = true, IsNearest = isNearest };
    }

    public static void Release(Texture? temporary)
    {
        if (!Alive(temporary) || Idle.Contains(temporary))
            return;
        Idle.Add(temporary);
        if (Idle.Count <= MostIdle)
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
