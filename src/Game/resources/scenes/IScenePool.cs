using System.Collections;

namespace Scenes.Protocol;

/// <summary>The one place through which scenes are loaded, activated and unloaded.</summary>
public interface IScenePool : IDisposable
{
    ISceneInfo? ActivatedSceneInfo { get; }
    List<ISceneInfo> SceneCaches { get; }

    /// <summary>The record with a key, or null.</summary>
    ISceneInfo? GetSceneInfo(int buildIndex);

    ISceneInfo? GetSceneInfo(string sceneName);

    ISceneInfo? GetSceneInfoByPath(string path);

    int Count { get; }

    void Init();

    void ResetAllRemainsScenes();

    SceneChanged? OnSceneChanged { get; }

    bool LoadSceneSync(int buildIndex, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    bool LoadSceneSync(string name, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    bool LoadSceneByPathSync(string path, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    IEnumerator LoadSceneAsync(int buildIndex, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    IEnumerator LoadSceneAsync(string sceneName, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    IEnumerator LoadSceneByPathAsync(string scenePath, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode);

    IEnumerator UnloadSceneAsync(ISceneInfo? sceneInfo, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions);

    IEnumerator UnloadSceneAsync(int buildIndex, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions);

    IEnumerator UnloadSceneAsync(string sceneName, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions);

    IEnumerator UnloadSceneByPathAsync(string scenePath, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions);

    IEnumerator UnloadAllRemainsScenes(UnloadSceneOptions unloadOptions);

    void ActivateScene(ISceneInfo? sceneInfo);

    void ActivateScene(int buildIndex);

    void ActivateScene(string sceneName);

    void ActivateSceneByPath(string scenePath);
}
