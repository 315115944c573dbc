namespace Engine;

/// <summary>A bone at rest. Its place is seen from its parent, whose turn and scale carry it.</summary>
/// <param name="Parent">The parent's place in the list, or −1.</param>
/// <param name="Turn">Degrees from forward towards up.</param>
public sealed record BoneData(string Name, int Parent, float X, float Y, float Turn, float ScaleX, float ScaleY);
