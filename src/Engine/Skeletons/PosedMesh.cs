namespace Engine;

/// <summary>A snapshot of a skeleton's pose.</summary>
public sealed class PosedMesh
{
    internal DrawList List { get; } = new();
}
