namespace Engine;

/// <summary>A run of triangles in a <see cref="DrawList"/> that share everything that a batch must share, or a part of a mesh.</summary>
public struct DrawCommand
{
    /// <summary>None draws plain colour.</summary>
    public Texture? Texture;

    /// <summary>None means the plain 2D shader.</summary>
    public Material? Material;

    /// <summary>The renderer's own values, over the material's.</summary>
    public ShaderValues? Values;

    /// <summary>The mask that cuts the triangles, or none.</summary>
    public DrawMask? Mask;

    public int FirstIndex;
    public int IndexCount;

    /// <summary>Draws one part of this mesh in place of triangles.</summary>
    internal MeshRenderer? Mesh;
    internal int MeshPart;
}
