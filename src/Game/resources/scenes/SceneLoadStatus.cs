namespace Scenes.Data;

/// <summary>The status that scene callbacks receive.</summary>
public enum SceneLoadStatus
{
    Ok = 0,
    UnloadFailed = 20,
}
