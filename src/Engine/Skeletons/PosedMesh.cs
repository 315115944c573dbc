namespace Engine;

/// <summary>A figure frozen in one pose.</summary>
public sealed class PosedMesh
{
    internal DrawList List { get; } = new();
}
