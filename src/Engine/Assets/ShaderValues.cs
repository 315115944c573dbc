using System.Numerics;

namespace Engine;

/// <summary>Named values (uniforms) for a shader: numbers, vectors, colours, matrices and textures. Callers that set many in every frame use the names' ids.</summary>
public sealed class ShaderValues
{
    private readonly Dictionary<int, Vector4> _vectors = [];
    private readonly Dictionary<int, Texture?> _textures = [];
    private readonly Dictionary<int, Matrix4x4> _matrices = [];

    /// <summary>Incremented on every change.</summary>
    public int Version { get; private set; }

    public bool IsEmpty => _vectors.Count == 0 && _textures.Count == 0 && _matrices.Count == 0;

    public IReadOnlyDictionary<int, Vector4> Vectors => _vectors;

    public IReadOnlyDictionary<int, Texture?> Textures => _textures;

    public IReadOnlyDictionary<int, Matrix4x4> Matrices => _matrices;

    public bool Has(string name) => Has(ShaderNames.IdOf(name));

    public bool Has(int id) => _vectors.ContainsKey(id) || _textures.ContainsKey(id) || _matrices.ContainsKey(id);

    public float GetFloat(string name) => GetVector(name).x;

    public Vector4 GetVector(string name) => GetVector(ShaderNames.IdOf(name));

    public Vector4 GetVector(int id) => _vectors.GetValueOrDefault(id);

    public Color GetColor(string name) => GetVector(name) is var value ? new(value.x, value.y, value.z, value.w) : default;

    public Texture? GetTexture(string name) => GetTexture(ShaderNames.IdOf(name));

    public Texture? GetTexture(int id) => _textures.GetValueOrDefault(id);

    /// <summary>The matrix, or the identity when there is none.</summary>
    public Matrix4x4 GetMatrix(string name) => GetMatrix(ShaderNames.IdOf(name));

    public Matrix4x4 GetMatrix(int id) => _matrices.TryGetValue(id, out var value) ? value : Matrix4x4.Identity;

    public void Set(string name, float value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Color value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Vector4 value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, Texture? value) => Set(ShaderNames.IdOf(name), value);

    public void Set(string name, in Matrix4x4 value)
    {
        _matrices[ShaderNames.IdOf(name)] = value;
        Version++;
    }

    public void Set(int id, float value) => Set(id, new Vector4(value, 0, 0, 0));

    public void Set(int id, Color value) => Set(id, new Vector4(value.r, value.g, value.b, value.a));

    public void Set(int id, Vector4 value)
    {
        if (_vectors.TryGetValue(id, out var old) && old == value)
            return;
        _vectors[id] = value;
        Version++;
    }

    public void Set(int id, Texture? value)
    {
        _textures[id] = value;
        Version++;
    }

    public ShaderValues Copy()
    {
        var copy = new ShaderValues();
        foreach (var (id, value) in _vectors)
            copy._vectors[id] = value;
        foreach (var (id, value) in _textures)
            copy._textures[id] = value;
        foreach (var (id, value) in _matrices)
            copy._matrices[id] = value;
        return copy;
    }
}
