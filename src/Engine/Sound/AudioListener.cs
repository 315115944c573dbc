namespace Engine;

/// <summary>The ears: sounds that lie somewhere are heard from here.</summary>
public sealed class AudioListener : Component;
