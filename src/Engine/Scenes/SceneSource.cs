using System.Collections;

namespace Engine;

/// <summary>What a scene is made from: a builder in code or in a bundle, known by name, path or place in the build list.</summary>
/// <param name="Build">Makes the scene's objects.</param>
/// <param name="Prepare">Loads in steps what the builder needs, when the scene is loaded in steps.</param>
public sealed record SceneSource(string Name, Action Build, string Path = "", int Index = -1, Func<IEnumerator>? Prepare = null);
