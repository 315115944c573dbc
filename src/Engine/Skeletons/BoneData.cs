namespace Engine;

/// <summary>A bone in the rest pose. Its position, rotation and scale are relative to its parent.</summary>
/// <param name="Parent">The parent's index, or −1.</param>
/// <param name="Turn">Degrees from forward towards up.</param>
public sealed record BoneData(string Name, int Parent, float X, float Y, float Turn, float ScaleX, float ScaleY);
