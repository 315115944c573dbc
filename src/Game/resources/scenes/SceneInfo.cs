using Pool.Protocol;
using Scenes.Protocol;

namespace Scenes.Data;

/// <summary>The pooled record of one scene.</summary>
public class SceneInfo : ISceneInfo, IPoolElement
{
    private int _buildIndex = -1;
    private string? _path;
    private bool _activate;
    private bool _isActive;

    public int BuildIndex => _buildIndex;

    public bool BuildIndexValid => _buildIndex != -1;

    public string? SceneName { get; private set; }

    public bool SceneNameValid => !string.IsNullOrEmpty(SceneName);

    public string? Path => _path;

    public bool PathValid => !string.IsNullOrEmpty(_path);

    public bool Valid => Target is not null || BuildIndexValid || PathValid || SceneNameValid;

    public bool Activate => _activate;

    public bool IsActive => Valid && _activate && _isActive;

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

    public void SetPoolEntityId(long iId) => PoolEntityId = iId;

    public void SetLoadInfo(int iBuildIndex, LoadSceneMode iMode, bool iActivate, bool iRemains, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode)
    {
        _buildIndex = iBuildIndex;
        SetLoad(iMode, iActivate, iRemains, iUnloadOptions, iPhysicsMode);
    }

    public void SetLoadInfo(string iSceneName, LoadSceneMode iMode, bool iActivate, bool iRemains, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode)
    {
        SceneName = iSceneName;
        SetLoad(iMode, iActivate, iRemains, iUnloadOptions, iPhysicsMode);
    }

    public void SetLoadInfoByPath(string iScenePath, LoadSceneMode iMode, bool iActivate, bool iRemains, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode)
    {
        _path = iScenePath;
        SetLoad(iMode, iActivate, iRemains, iUnloadOptions, iPhysicsMode);
    }

    public void UpdateParams(LoadSceneMode iMode, LocalPhysicsMode iPhysicsMode, UnloadSceneOptions iUnloadOptions)
    {
        Params = new(iMode, iPhysicsMode);
        UnloadOptions = iUnloadOptions;
    }

    /// <summary>Takes over the loaded scene, its name and its path.</summary>
    public bool UpdateScene(Scene? iTarget)
    {
        if (iTarget is null)
            return false;
        Target = iTarget;
        if (_buildIndex < 0)
            _buildIndex = iTarget.Index;
        SceneName = iTarget.Name;
        _path = iTarget.Path;
        return true;
    }

    public void ResetUnloadEvent(SceneUnloaded? iOnUnloaded) => OnUnLoaded = iOnUnloaded;

    public void BindEvents(SceneLoaded? iOnLoaded, SceneUnloaded? iOnUnloaded)
    {
        OnLoaded = iOnLoaded;
        OnUnLoaded = iOnUnloaded;
    }

    public void MarkActivateScene(bool iIsActive) => _isActive = iIsActive;

    /// <summary>Takes over another record, which is cleared.</summary>
    public void UpdateSceneInfo(ISceneInfo iSceneInfo)
    {
        UpdateParams(iSceneInfo.Mode, iSceneInfo.PhysicsMode, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects);
        UpdateScene(iSceneInfo.Target);
        BindEvents(iSceneInfo.OnLoaded, iSceneInfo.OnUnLoaded);
        iSceneInfo.Clear();
    }

    /// <summary>Makes the record ready for another scene; <see cref="Target"/> stays until that has loaded.</summary>
    public void Clear()
    {
        SceneName = null;
        _path = null;
        _buildIndex = -1;
        PoolEntityId = -1;
        Remains = false;
        OnLoaded = null;
        OnUnLoaded = null;
    }

    private void SetLoad(LoadSceneMode iMode, bool iActivate, bool iRemains, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode)
    {
        _activate = iActivate;
        Remains = iRemains;
        UpdateParams(iMode, iPhysicsMode, iUnloadOptions);
    }
}
