/// <summary>What goes with a scene that is unloaded.</summary>
public enum UnloadSceneOptions
{
    None = 0,
    UnloadAllEmbeddedSceneObjects = 1,
}
