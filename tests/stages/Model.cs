/*
 * Gathers shapes into two growing lists of vertices and corners: each Add places, turns and
 * colours one shape and returns the model for chaining, and Show makes a mesh of all that was
 * added so far and puts it into the scene.
 */
namespace Stages;

/// <summary>Puts simple shapes together into one mesh, each in its own colour.</summary>
public sealed class Model
{
    public static readonly Mesh Box = MeshShapes.Box(), Ball = MeshShapes.Ball(), Cylinder = MeshShapes.Cylinder(), Cone = MeshShapes.Cone(14), Roof = MeshShapes.Cone(4);

    private readonly List<MeshVertex> _vertices = [];
    private readonly List<uint> _corners = [];

    /// <summary>What lamps and lit windows are made of.</summary>
    public static Material MakeShine()
    {
        var shine = new Material("") { Queue = 2000 };
        shine.Values.Set("_Emission", 1);
        return shine;
    }

    /// <param name="color">0xRRGGBB</param>
    public Model Add(Mesh shape, Vector3 place, Vector3 size, uint color, Vector3 angles = default)
    {
        var rotation = Quaternion.Euler(angles);
        // Corners count from 0 within each shape, so they are shifted by the vertices already
        // there: after 24 vertices, corner 2 becomes 26.
        var first = (uint)_vertices.Count;
        var packed = Vertex.Pack(Color.FromBits(color << 8 | 255));
        // Normals are divided by the size, not multiplied, to stay upright on surfaces that are
        // stretched unevenly. No part of size may be 0.
        foreach (var vertex in shape.Vertices)
            _vertices.Add(new(place + rotation * (vertex.Position * size), rotation * new Vector3(vertex.Normal.x / size.x, vertex.Normal.y / size.y, vertex.Normal.z / size.z).Normalized, 0, 0, packed));
        // All parts of a shape flow into one list, so the finished mesh has a single part and
        // takes one material.
        foreach (var part in shape.Parts)
            foreach (var corner in part)
                _corners.Add(first + corner);
        return this;
    }

    public MeshRenderer Show(string name, SceneObject? parent = null, Material? material = null)
    {
        var renderer = new SceneObject(name, parent).Add<MeshRenderer>();
        (renderer.Mesh, renderer.Material) = (new([.. _vertices], [[.. _corners]]), material);
        return renderer;
    }
}
