namespace Engine.Desktop;

/// <summary>What a shader's <c>paint</c> function is used for.</summary>
internal enum ShaderKind
{
    Flat,
    /// <summary>2D with a <see cref="DrawMask"/>; a separate program, since most 2D drawing needs no mask.</summary>
    MaskedFlat,
    Mesh,
    Effect,
    Sky,
}
