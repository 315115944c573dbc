namespace Engine;

/// <summary>The listener of spatial sounds.</summary>
public sealed class AudioListener : Component;
