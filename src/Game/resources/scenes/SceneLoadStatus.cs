namespace Scenes.Data;

/// <summary>What scene callbacks are told.</summary>
public enum SceneLoadStatus
{
    Ok = 0,
    UnloadFailed = 20,
}
