/// <summary>Whether a scene replaces the others or is added to them.</summary>
public enum LoadSceneMode
{
    Single = 0,
    Additive = 1,
}

/// <summary>How a scene is loaded.</summary>
public readonly record struct LoadSceneParameters(LoadSceneMode Mode, LocalPhysicsMode PhysicsMode);

/// <summary>Whether a scene has a physics world of its own.</summary>
public enum LocalPhysicsMode
{
    None = 0,
    Physics2D = 1,
    Physics3D = 2,
}

/// <summary>What is unloaded together with a scene.</summary>
public enum UnloadSceneOptions
{
    None = 0,
    UnloadAllEmbeddedSceneObjects = 1,
}
