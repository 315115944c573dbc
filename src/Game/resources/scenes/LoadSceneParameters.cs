/// <summary>How a scene is loaded.</summary>
public readonly record struct LoadSceneParameters(LoadSceneMode Mode, LocalPhysicsMode PhysicsMode);
