using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a mesh, laid out as the graphics device reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct MeshVertex(Vector3 position, Vector3 normal, float u = 0, float v = 0, uint color = 0xffffffff)
{
    public Vector3 Position = position;
    public Vector3 Normal = normal;
    public float U = u;
    public float V = v;

    /// <summary>As in <see cref="Vertex.Color"/>.</summary>
    public uint Color = color;
}
