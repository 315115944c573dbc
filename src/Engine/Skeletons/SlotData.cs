namespace Engine;

/// <summary>A place in the drawing order that shows one part at a time on its bone.</summary>
/// <param name="Bone">The bone's place in the list.</param>
/// <param name="Part">What it shows at rest; none for nothing.</param>
public sealed record SlotData(string Name, int Bone, string? Part, float Alpha);
