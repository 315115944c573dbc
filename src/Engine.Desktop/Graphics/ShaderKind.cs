namespace Engine.Desktop;

/// <summary>What a shader's <c>paint</c> is called for.</summary>
internal enum ShaderKind
{
    Flat,
    /// <summary>2D that a <see cref="DrawMask"/> cuts; apart, since most of it is not.</summary>
    MaskedFlat,
    Mesh,
    Effect,
    Sky,
}
