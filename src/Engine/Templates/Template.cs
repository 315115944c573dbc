namespace Engine;

/// <summary>An object tree with its settings, ready to be copied into a scene.</summary>
public sealed partial class Template : Asset;
