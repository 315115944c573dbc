using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A vertex of 2D drawing, in the memory layout that the graphics device expects.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector3 position, float u, float v, uint color, uint dark = 0)
{
    public Vector3 Position = position;

    /// <summary>The texture coordinates, 0 to 1, from the lower left.</summary>
    public float U = u;
    public float V = v;

    /// <summary>Multiplies the texture, as bytes r, g, b, a in memory (0xAABBGGRR), straight alpha.</summary>
    public uint Color = color;

    /// <summary>Added to the opaque parts of the texture: r, g, b for a flash or second tint; a is how far the picture is desaturated.</summary>
    public uint Dark = dark;

    public static uint Pack(Color color)
    {
        var bits = color.Bits;
        return (bits >> 24) | ((bits >> 8) & 0xff00) | ((bits << 8) & 0xff0000) | (bits << 24);
    }

    /// <summary>The colour that <see cref="Pack"/> packed.</summary>
    public static Color Unpack(uint packed) => new((packed & 255) / 255f, ((packed >> 8) & 255) / 255f, ((packed >> 16) & 255) / 255f, (packed >> 24) / 255f);
}
