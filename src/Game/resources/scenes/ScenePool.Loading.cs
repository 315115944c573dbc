using System.Collections;
using Pool.Control;
using Scenes.Data;
using Scenes.Protocol;

namespace Scenes.Control;

public partial class ScenePool
{
    private const float Ready = 0.9f;

    public bool LoadSceneSync(int buildIndex, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        LoadNow(SceneKey.Of(buildIndex), onLoaded, mode, activate, isKept, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public bool LoadSceneSync(string name, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        LoadNow(SceneKey.Named(name), onLoaded, mode, activate, isKept, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public bool LoadSceneByPathSync(string path, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        LoadNow(SceneKey.At(path), onLoaded, mode, activate, isKept, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public IEnumerator LoadSceneAsync(int buildIndex, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        Load(SceneKey.Of(buildIndex), onLoaded, mode, activate, isKept, onProgressed, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public IEnumerator LoadSceneAsync(string sceneName, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        Load(SceneKey.Named(sceneName), onLoaded, mode, activate, isKept, onProgressed, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public IEnumerator LoadSceneByPathAsync(string scenePath, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions unloadOptions, LocalPhysicsMode physicsMode) =>
        Load(SceneKey.At(scenePath), onLoaded, mode, activate, isKept, onProgressed, onUnloaded, onPreLoad, unloadOptions, physicsMode);

    public IEnumerator UnloadSceneAsync(int buildIndex, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions) => Unload(SceneKey.Of(buildIndex), onUnloaded, unloadOptions);

    public IEnumerator UnloadSceneAsync(string sceneName, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions) => Unload(SceneKey.Named(sceneName), onUnloaded, unloadOptions);

    public IEnumerator UnloadSceneByPathAsync(string scenePath, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions) => Unload(SceneKey.At(scenePath), onUnloaded, unloadOptions);

    public IEnumerator UnloadSceneAsync(ISceneInfo? sceneInfo, SceneUnloaded? onUnloaded, UnloadSceneOptions unloadOptions)
    {
        if (sceneInfo is not { Valid: true })
        {
            Log.Error(sceneInfo is null ? "场景信息为Null!" : $"无效场景信息!({Describe(sceneInfo)} Mode:{sceneInfo.Mode} PhysicsMode:{sceneInfo.PhysicsMode})");
            yield break;
        }
        if (onUnloaded is not null)
            sceneInfo.ResetUnloadEvent(onUnloaded);
        sceneInfo.OnUnLoaded?.Invoke((int)SceneLoadStatus.Ok, sceneInfo);
        // The record is removed when the engine has unloaded the scene.
        if (HasScene(sceneInfo))
            yield return World.Unload(sceneInfo.Target!);
        yield return Wait.ForFrameEnd;
    }

    public IEnumerator UnloadAllRemainsScenes(UnloadSceneOptions unloadOptions)
    {
        foreach (var info in _sceneCaches.ToArray())
            if (info is { Valid: true, Remains: true })
                yield return UnloadSceneAsync(info, null, unloadOptions);
    }

    private IEnumerator Unload(SceneKey key, SceneUnloaded? onUnloaded, UnloadSceneOptions options)
    {
        if (key.FindIn(this) is { } info)
            yield return UnloadSceneAsync(info, onUnloaded, options);
        else
            Log.Error($"场景信息不存在!({key})");
    }

    private bool LoadNow(SceneKey key, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool remains, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions options, LocalPhysicsMode physics)
    {
        if (TakeRecord(key, mode, activate, remains, options, physics) is not { } info)
            return false;
        info.ResetUnloadEvent(onUnloaded);
        onPreLoad?.Invoke(info);
        if (key.Load(mode == LoadSceneMode.Additive) is not { } scene)
        {
            Drop(info);
            return false;
        }
        info.UpdateScene(scene);
        if (activate)
            ActivateScene(info);
        onLoaded((int)SceneLoadStatus.Ok, info);
        return true;
    }

    private IEnumerator Load(SceneKey key, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool remains, SceneLoadProgress? onProgressed, SceneUnloaded? onUnloaded, ScenePreLoad? onPreLoad, UnloadSceneOptions options, LocalPhysicsMode physics)
    {
        var isSingle = mode == LoadSceneMode.Single;
        var active = World.Active.Name;
        for (var index = _sceneCaches.Count - 1; index >= 0; index--)
        {
            // The list may have lost more than one record since the last iteration.
            if (index >= _sceneCaches.Count)
                continue;
            var info = _sceneCaches[index];
            if (info.Valid && !info.Remains && info.SceneName != active && (isSingle || info.Mode == LoadSceneMode.Additive))
                yield return UnloadSceneAsync(info, null, UnloadSceneOptions.None);
        }
        // After a failed load the empty scene is still active.
        if (isSingle && active != SwitchScene)
        {
            var between = EntitiesPool<SceneInfo>.Pop(info =>
                info.SetLoadInfo(SwitchScene, LoadSceneMode.Single, true, false, UnloadSceneOptions.UnloadAllEmbeddedSceneObjects, LocalPhysicsMode.None));
            if (Append(between) is not { } switching)
            {
                Log.Error("切换用空场景信息追加失败!");
                yield break;
            }
            switching.BindEvents(onLoaded, onUnloaded);
            onPreLoad?.Invoke(switching);
            yield return Wait.ForFrameEnd;
            World.Load(SwitchScene);
        }
        if (TakeRecord(key, mode, activate, remains, options, physics) is not { } target)
            yield break;
        target.BindEvents(onLoaded, onUnloaded);
        onPreLoad?.Invoke(target);
        yield return Wait.ForFrameEnd;
        onProgressed?.Invoke(target, 0);
        if (key.LoadInSteps(!isSingle) is not { } load)
        {
            Log.Error($"LoadSceneAsync Failed!({key} Mode:{mode} PhysicsMode:{physics})");
            // Otherwise the loading screen would wait for it forever.
            onProgressed?.Invoke(target, 1);
            Drop(target);
            yield break;
        }
        yield return Listen(load, target, onProgressed);
    }

    /// <summary>Reports progress in hundredths, and activates the scene when everything is loaded.</summary>
    private static IEnumerator Listen(SceneLoad load, ISceneInfo info, SceneLoadProgress? onProgressed)
    {
        load.MayActivate = false;
        for (var last = 0f; ;)
        {
            var progress = load.Progress;
            if (progress == last)
            {
                yield return Wait.ForFrameEnd;
                continue;
            }
            last = progress;
            onProgressed?.Invoke(info, MathF.Floor(progress * 100) / 100);
            if (progress < Ready)
                continue;
            load.MayActivate = true;
            while (!load.IsDone)
                yield return Wait.ForFrameEnd;
            onProgressed?.Invoke(info, 1);
            yield return Wait.ForFrameEnd;
            yield break;
        }
    }

    private ISceneInfo? TakeRecord(SceneKey key, LoadSceneMode mode, bool activate, bool remains, UnloadSceneOptions options, LocalPhysicsMode physics)
    {
        var info = EntitiesPool<SceneInfo>.Pop(taken => key.WriteTo(taken, mode, activate, remains, options, physics));
        if (!info.Valid)
        {
            Log.Error($"场景信息创建失败!({key} Mode:{mode} PhysicsMode:{physics})");
            return null;
        }
        if (Append(info) is { } added)
            return added;
        Log.Error($"场景信息追加失败!({key} Mode:{mode} PhysicsMode:{physics})");
        return null;
    }
}
