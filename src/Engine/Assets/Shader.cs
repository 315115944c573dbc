namespace Engine;

/// <summary>A shader, which materials refer to by name.</summary>
public sealed class Shader : Asset
{
    public Shader(string name) => Name = name;
}
