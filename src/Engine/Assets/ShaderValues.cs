using System.Numerics;

namespace Engine;

/// <summary>Named values for a shader: numbers, vectors, colours, matrices and textures.</summary>
public sealed class ShaderValues
{
    private readonly Dictionary<string, Vector4> vectors = [];
    private readonly Dictionary<string, Texture?> textures = [];
    private readonly Dictionary<string, Matrix4x4> matrices = [];

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public bool IsEmpty => vectors.Count == 0 && textures.Count == 0 && matrices.Count == 0;

    public IReadOnlyDictionary<string, Vector4> Vectors => vectors;

    public IReadOnlyDictionary<string, Texture?> Textures => textures;

    public IReadOnlyDictionary<string, Matrix4x4> Matrices => matrices;

    public bool Has(string name) => vectors.ContainsKey(name) || textures.ContainsKey(name) || matrices.ContainsKey(name);

    public float GetFloat(string name) => vectors.GetValueOrDefault(name).x;

    public Vector4 GetVector(string name) => vectors.GetValueOrDefault(name);

    public Color GetColor(string name) => vectors.GetValueOrDefault(name) is var value ? new(value.x, value.y, value.z, value.w) : default;

    public Texture? GetTexture(string name) => textures.GetValueOrDefault(name);

    /// <summary>The matrix, or one that changes nothing.</summary>
    public Matrix4x4 GetMatrix(string name) => matrices.TryGetValue(name, out var value) ? value : Matrix4x4.Identity;

    public void Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));

    public void Set(string name, Color value) => Set(name, new Vector4(value.r, value.g, value.b, value.a));

    public void Set(string name, Vector4 value)
    {
        if (vectors.TryGetValue(name, out var old) && old == value)
            return;
        vectors[name] = value;
        Version++;
    }

    public void Set(string name, Texture? value)
    {
        textures[name] = value;
        Version++;
    }

    public void Set(string name, in Matrix4x4 value)
    {
        matrices[name] = value;
        Version++;
    }

    public void Clear()
    {
        matrices.Clear();
        vectors.Clear();
        textures.Clear();
        Version++;
    }

    public ShaderValues Copy()
    {
        var copy = new ShaderValues();
        foreach (var (name, value) in vectors)
            copy.vectors[name] = value;
        foreach (var (name, value) in textures)
            copy.textures[name] = value;
        foreach (var (name, value) in matrices)
            copy.matrices[name] = value;
        return copy;
    }
}
