namespace Engine;

/// <summary>How something is drawn: a shader's name and its values. A shader that doesn't exist draws as the plain one.</summary>
public sealed class Material(string shader) : Asset
{
    public string Shader { get; } = shader;

    public ShaderValues Values { get; private set; } = new();

    /// <summary>Additive blending: adds light to the background instead of covering it.</summary>
    public bool IsAdditive { get; set; }

    /// <summary>Lower ones are drawn first; 3000 and more are transparent.</summary>
    public int Queue { get; set; } = 3000;

    public Material Copy() => new(Shader) { Name = Name, IsAdditive = IsAdditive, Queue = Queue, Values = Values.Copy() };
}
