namespace Engine;

/// <summary>Shows a mesh, lit by the scene's lights. Parts whose material has a queue below 3000 are solid and hide what is behind them.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>The material of each part of the mesh; parts without one use <see cref="Renderer.Material"/>.</summary>
    public List<Material?> Materials { get; } = [];

    public bool CastsShadow { get; set; } = true;

    public bool ReceivesShadow { get; set; } = true;

    /// <summary>Whether it reflects the nearest <see cref="ReflectionProbe"/> instead of the scene's reflection.</summary>
    public bool UsesProbes { get; set; } = true;

    public override Bounds LocalBounds => Alive(Mesh) ? Mesh.Bounds : default;

    internal bool HasSolidParts
    {
        get
        {
            for (var part = 0; Alive(Mesh) && part < Mesh.Parts.Length; part++)
                if (IsSolid(part))
                    return true;
            return false;
        }
    }

    // In 2D, "_Color" and similar values are stored in the vertices. Mesh vertices are shared, so the shader gets all values.
    internal ShaderValues? AllValues => Values.IsEmpty ? null : Values;

    public override void Draw(DrawList list)
    {
        for (var part = 0; Alive(Mesh) && part < Mesh.Parts.Length; part++)
            if (!IsSolid(part))
                list.AddMesh(this, part);
    }

    /// <summary>Adds the solid parts too: on a canvas, the depth buffer isn't used.</summary>
    internal void DrawWhole(DrawList list)
    {
        for (var part = 0; Alive(Mesh) && part < Mesh.Parts.Length; part++)
            list.AddMesh(this, part);
    }

    internal Material? MaterialOf(int part) => part < Materials.Count ? Materials[part] : Material;

    internal bool IsSolid(int part) => MaterialOf(part) is not { Queue: >= 3000 };
}
