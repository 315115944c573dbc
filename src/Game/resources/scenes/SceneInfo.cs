using Pool.Protocol;
using Scenes.Protocol;

namespace Scenes.Data;

/// <summary>The pooled record of one scene.</summary>
public class SceneInfo : ISceneInfo, IPoolElement
{
    private bool _isActive;

    public int BuildIndex { get; private set; } = -1;

    public bool BuildIndexValid => BuildIndex != -1;

    public string? SceneName { get; private set; }

    public bool SceneNameValid => !string.IsNullOrEmpty(SceneName);

    public string? Path { get; private set; }

    public bool PathValid => !string.IsNullOrEmpty(Path);

    public bool Valid => Target is not null || BuildIndexValid || PathValid || SceneNameValid;

    public bool Activate { get; private set; }

    public bool IsActive => Valid && Activate && _isActive;

    public bool Remains { get; set; }

    public bool IsLoaded { get; set; }

    public UnloadSceneOptions UnloadOptions { get; private set; }

    public LoadSceneMode Mode => Params.Mode;

    public LocalPhysicsMode PhysicsMode => Params.PhysicsMode;

    public LoadSceneParameters Params { get; private set; }

    public Scene? Target { get; private set; }

    public SceneLoaded? OnLoaded { get; private set; }

    public SceneUnloaded? OnUnLoaded { get; private set; }

    public long PoolEntityId { get; private set; } = -1;

    public void SetPoolEntityId(long id) => PoolEntityId = id;

    public void SetLoadInfo(int buildIndex, LoadSceneMode mode, bool activate, bool isKept, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode)
    {
        BuildIndex = buildIndex;
        SetLoad(mode, activate, isKept, unloadOptions, physicsMode);
    }

    public void SetLoadInfo(string sceneName, LoadSceneMode mode, bool activate, bool isKept, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode)
    {
        SceneName = sceneName;
        SetLoad(mode, activate, isKept, unloadOptions, physicsMode);
    }

    public void SetLoadInfoByPath(string scenePath, LoadSceneMode mode, bool activate, bool isKept, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode)
    {
        Path = scenePath;
        SetLoad(mode, activate, isKept, unloadOptions, physicsMode);
    }

    public void UpdateParams(LoadSceneMode mode, LocalPhysicsMode physicsMode, UnloadSceneOptions unloadOptions)
    {
        Params = new(mode, physicsMode);
        UnloadOptions = unloadOptions;
    }

    /// <summary>Takes over the loaded scene, its name and its path.</summary>
    public bool UpdateScene(Scene? target)
    {
        if (target is null)
            return false;
        Target = target;
        if (BuildIndex < 0)
            BuildIndex = target.Index;
        SceneName = target.Name;
        Path = target.Path;
        return true;
    }

    public void ResetUnloadEvent(SceneUnloaded? onUnloaded) => OnUnLoaded = onUnloaded;

    public void BindEvents(SceneLoaded? onLoaded, SceneUnloaded? onUnloaded)
    {
        OnLoaded = onLoaded;
        OnUnLoaded = onUnloaded;
    }

    public void MarkActivateScene(bool isActive) => _isActive = isActive;

    /// <summary>Copies another record, and clears that.</summary>
    public void UpdateSceneInfo(ISceneInfo sceneInfo)
    {
        UpdateParams(sceneInfo.Mode, sceneInfo.PhysicsMode, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects);
        UpdateScene(sceneInfo.Target);
        BindEvents(sceneInfo.OnLoaded, sceneInfo.OnUnLoaded);
        sceneInfo.Clear();
    }

    /// <summary>Resets the record for another scene; <see cref="Target"/> stays until that has loaded.</summary>
    public void Clear()
    {
        SceneName = null;
        Path = null;
        BuildIndex = -1;
        PoolEntityId = -1;
        Remains = false;
        OnLoaded = null;
        OnUnLoaded = null;
    }

    private void SetLoad(LoadSceneMode mode, bool activate, bool isKept, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode)
    {
        Activate = activate;
        Remains = isKept;
        UpdateParams(mode, physicsMode, unloadOptions);
    }
}
