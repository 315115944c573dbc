namespace Engine;

/// <summary>A character's bones, parts and animations.</summary>
public sealed partial class SkeletonData : Asset;
