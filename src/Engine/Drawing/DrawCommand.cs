namespace Engine;

/// <summary>A batch of triangles in a <see cref="DrawList"/> with the same texture, material, values and mask, or a part of a mesh.</summary>
public struct DrawCommand
{
    /// <summary>None draws plain colour.</summary>
    public Texture? Texture;

    /// <summary>None means the plain 2D shader.</summary>
    public Material? Material;

    /// <summary>The renderer's own values, which override the material's.</summary>
    public ShaderValues? Values;

    /// <summary>The mask that clips the triangles, or none.</summary>
    public DrawMask? Mask;

    public int FirstIndex;
    public int IndexCount;

    /// <summary>Draws one part of this mesh in place of triangles.</summary>
    internal MeshRenderer? Mesh;
    internal int MeshPart;
}
