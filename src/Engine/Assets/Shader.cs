namespace Engine;

/// <summary>A way of drawing, known by the name that materials call it by.</summary>
public sealed class Shader : Asset
{
    public Shader(string name) => Name = name;
}
