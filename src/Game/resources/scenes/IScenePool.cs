using System.Collections;

namespace Scenes.Protocol;

/// <summary>The one place through which scenes are loaded, activated and unloaded.</summary>
public interface IScenePool : IDisposable
{
    ISceneInfo? ActivatedSceneInfo { get; }
    List<ISceneInfo> SceneCaches { get; }

    /// <summary>A held record by its key, or none.</summary>
    ISceneInfo? GetSceneInfo(int iBuildIndex);

    ISceneInfo? GetSceneInfo(string iSceneName);

    ISceneInfo? GetSceneInfoByPath(string iPath);

    int Count { get; }

    void Init();

    void ResetAllRemainsScenes();

    SceneChanged? OnSceneChanged { get; }

    bool LoadSceneSync(int iBuildIndex, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    bool LoadSceneSync(string iName, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    bool LoadSceneByPathSync(string iPath, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    IEnumerator LoadSceneAsync(int iBuildIndex, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneLoadProgress? iOnProgressed, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    IEnumerator LoadSceneAsync(string iSceneName, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneLoadProgress? iOnProgressed, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    IEnumerator LoadSceneByPathAsync(string iScenePath, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains, SceneLoadProgress? iOnProgressed, SceneUnloaded? iOnUnloaded, ScenePreLoad? iOnPreLoad, UnloadSceneOptions iUnloadOptions, LocalPhysicsMode iPhysicsMode);

    IEnumerator UnloadSceneAsync(ISceneInfo? iSceneInfo, SceneUnloaded? iOnUnLoaded, UnloadSceneOptions iUnloadOptions);

    IEnumerator UnloadSceneAsync(int iBuildIndex, SceneUnloaded? iOnUnloaded, UnloadSceneOptions iUnloadOptions);

    IEnumerator UnloadSceneAsync(string iSceneName, SceneUnloaded? iOnUnloaded, UnloadSceneOptions iUnloadOptions);

    IEnumerator UnloadSceneByPathAsync(string iScenePath, SceneUnloaded? iOnUnloaded, UnloadSceneOptions iUnloadOptions);

    IEnumerator UnloadAllRemainsScenes(UnloadSceneOptions iUnloadOptions);

    void ActivateScene(ISceneInfo? iSceneInfo);

    void ActivateScene(int iBuildIndex);

    void ActivateScene(string iSceneName);

    void ActivateSceneByPath(string iScenePath);
}
