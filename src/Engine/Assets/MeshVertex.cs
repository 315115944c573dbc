using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A vertex of a mesh, in the memory layout that the graphics device expects.</summary>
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
