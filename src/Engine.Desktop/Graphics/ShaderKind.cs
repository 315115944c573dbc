namespace Engine.Desktop;

/// <summary>What a shader's <c>paint</c> is called for.</summary>
internal enum ShaderKind
{
    Flat,
    Mesh,
    Effect,
    Sky,
}
