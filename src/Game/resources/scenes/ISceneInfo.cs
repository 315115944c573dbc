namespace Scenes.Protocol;

/// <summary>The record of one scene: how it is named, loaded and unloaded, and the scene once it is loaded.</summary>
public interface ISceneInfo
{
    int BuildIndex { get; }
    bool BuildIndexValid { get; }
    string? SceneName { get; }
    bool SceneNameValid { get; }
    string? Path { get; }
    bool PathValid { get; }
    bool Valid { get; }

    /// <summary>The scene becomes the active one when it has loaded.</summary>
    bool Activate { get; }

    bool IsActive { get; }

    /// <summary>The scene stays when others are unloaded.</summary>
    bool Remains { get; set; }

    bool IsLoaded { get; set; }
    UnloadSceneOptions UnloadOptions { get; }
    LoadSceneMode Mode { get; }
    LocalPhysicsMode PhysicsMode { get; }
    LoadSceneParameters Params { get; }

    void UpdateParams(LoadSceneMode mode, LocalPhysicsMode physicsMode, UnloadSceneOptions unloadOptions);

    /// <summary>The scene that was loaded last; it may have been unloaded.</summary>
    Scene? Target { get; }

    bool UpdateScene(Scene? target);

    SceneLoaded? OnLoaded { get; }
    SceneUnloaded? OnUnLoaded { get; }

    void ResetUnloadEvent(SceneUnloaded? onUnloaded);

    void BindEvents(SceneLoaded? onLoaded, SceneUnloaded? onUnloaded);

    void MarkActivateScene(bool isActive);

    void UpdateSceneInfo(ISceneInfo sceneInfo);

    void Clear();
}
