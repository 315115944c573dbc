using System.Collections;

namespace Engine;

/// <summary>How a scene is built: by code or from a bundle. It is identified by its name, path or index in the build list.</summary>
/// <param name="Build">Makes the scene's objects.</param>
/// <param name="Prepare">Loads the assets that the scene needs, when it is loaded asynchronously.</param>
public sealed record SceneSource(string Name, Action Build, string Path = "", int Index = -1, Func<IEnumerator>? Prepare = null);
