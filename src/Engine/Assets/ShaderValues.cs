using System.Numerics;

namespace Engine;

/// <summary>Named values for a shader: numbers, vectors, colours, matrices and textures. Callers that set many in every frame use the names' numbers.</summary>
public sealed class ShaderValues
{
    private readonly Dictionary<int, Vector4> vectors = [];
    private readonly Dictionary<int, Texture?> textures = [];
    private readonly Dictionary<int, Matrix4x4> matrices = [];

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; }

    public bool IsEmpty => vectors.Count == 0 && textures.Count == 0 && matrices.Count == 0;

    public IReadOnlyDictionary<int, Vector4> Vectors => vectors;

    public IReadOnlyDictionary<int, Texture?> Textures => textures;

    public IReadOnlyDictionary<int, Matrix4x4> Matrices => matrices;

    public bool Has(string name) => Has(ShaderNames.IdOf(name));

    public bool Has(int id) => vectors.ContainsKey(id) || textures.ContainsKey(id) || matrices.ContainsKey(id);

    public float GetFloat(string name) => GetVector(name).x;

    public Vector4 GetVector(string name) => GetVector(ShaderNames.IdOf(name));

    public Vector4 GetVector(int id) => vectors.GetValueOrDefault(id);

    public Color GetColor(string name) => GetVector(name) is var value ? new(value.x, value.y, value.z, value.w) : default;

    public Texture? GetTexture(string name) => GetTexture(ShaderNames.IdOf(name));

    public Texture? GetTexture(int id) => textures.GetValueOrDefault(id);

    /// <summary>The matrix, or the identity when there is none.</summary>
    public Matrix4x4 GetMatrix(string name) => GetMatrix(ShaderNames.IdOf(name));

    public Matrix4x4 GetMatrix(int id) => matrices.TryGetValue(id, out var value) ? value : Matrix4x4.Identity;

    public void Set(string name, float value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Color value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Vector4 value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Texture? value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, in Matrix4x4 value)
    {
        matrices[ShaderNames.IdOf(name)] = value;
        Version++;
    }

    public void Set(int id, float value) => Set(id, new Vector4(value, 0, 0, 0));

    public void Set(int id, Color value) => Set(id, new Vector4(value.r, value.g, value.b, value.a));

    public void Set(int id, Vector4 value)
    {
        if (vectors.TryGetValue(id, out var old) && old == value)
            return;
        vectors[id] = value;
        Version++;
    }

    public void Set(int id, Texture? value)
    {
        textures[id] = value;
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
        foreach (var (id, value) in vectors)
            copy.vectors[id] = value;
        foreach (var (id, value) in textures)
            copy.textures[id] = value;
        foreach (var (id, value) in matrices)
            copy.matrices[id] = value;
        return copy;
    }
}
