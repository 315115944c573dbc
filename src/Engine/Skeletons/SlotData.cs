namespace Engine;

/// <summary>A position in the drawing order, which shows one part at a time at its bone.</summary>
/// <param name="Bone">The bone's index.</param>
/// <param name="Part">The part in the rest pose, or none.</param>
public sealed record SlotData(string Name, int Bone, string? Part, float Alpha);
