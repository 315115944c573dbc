using System.Collections;
using Scenes.Protocol;

public partial class CBus
{
    private readonly Dictionary<string, Action<Scene, LoadSceneMode>?> _sceneLoadedCallbacks = [];

    // The scene that is being loaded, and the scene change that waits for it.
    private string? _changingTo;
    private Action? _nextChange;

    /// <summary>Run by the next scene root instead of opening its default panel.</summary>
    public Action? callbackChangeSence;

    /// <summary>Run by the next scene root after it opened its default panel.</summary>
    public Action? callbackChangeSenceDefaultPanel;

    public IScenePool? scenePool { get; private set; }

    /// <summary>Whether the old scene was left and the new one hasn't loaded yet.</summary>
    public bool IsBetweenScenes => IsChangingScene && IsDestroying;

    internal bool IsChangingScene => _changingTo is not null;

    /// <summary>Whether another change waits for the scene that is being loaded, which the player won't see.</summary>
    internal bool IsPassingThrough => _nextChange is not null;

    /// <summary>
    /// Changes to another scene; asking for the running battle restarts it in place. Only one change runs at a time, and of the requests
    /// made meanwhile only the last one is carried out.
    /// </summary>
    public void ChangeScene(string sceneName, Action? action = null, Action? defaultUIAction = null, Action<Scene, LoadSceneMode>? afterSceneLoaded = null, bool isKept = false)
    {
        if (RUZUManager.HasBDID("CBus") && RUZUManager.BDBreak("CBus", "beforeChangeScene", this, new object?[] { sceneName, action, defaultUIAction, afterSceneLoaded, isKept }))
            return;
        // After a failure only the error scene may follow, whatever scripts and the server still ask for.
        if (errored && sceneName != ErrorSceneName)
            return;
        if (!IsChangingScene)
            Leave(sceneName, action, defaultUIAction, afterSceneLoaded, isKept);
        else
            _nextChange = sceneName == _changingTo ? null : () => Leave(sceneName, action, defaultUIAction, afterSceneLoaded, isKept);
    }

    private void Leave(string sceneName, Action? action, Action? defaultUIAction, Action<Scene, LoadSceneMode>? afterSceneLoaded, bool isKept)
    {
        if (scenePool!.GetSceneInfo(sceneName) is not null)
        {
            Log.Warning($"当前场景已存在!(SceneName:{sceneName})");
            // A battle completes the loading bar itself, once its background has been loaded.
            if (sceneName != _SCENE_NAME_BATTLE || !RestartBattle())
                Find<LoadingManager>()?.SetLoadingPercent(1);
            return;
        }
        if (sceneName != MainManager.TRAIN_MAP_SCENE_NAME && Alive(mainGO) && mainGO.Get<AudioListener>() is { } listener)
            listener.Enabled = true;
        _sceneLoadedCallbacks[sceneName] = afterSceneLoaded;
        callbackChangeSence = action;
        callbackChangeSenceDefaultPanel = defaultUIAction;
        Clear();
        SwitchSceneAsync(sceneName, OnSceneLoaded, LoadSceneMode.Single, true, isKept, OnSceneLoadProgress, OnSceneUnloaded);
    }

    /// <summary>Loads a scene in addition to the others.</summary>
    public void AddScene(string sceneName, bool isAsync, Action<Scene, LoadSceneMode>? afterSceneLoaded = null, bool isSetActiveScene = false, bool isKept = false)
    {
        if (scenePool!.GetSceneInfo(sceneName) is not null)
        {
            // Only the latest caller is told when the scene has loaded.
            if (afterSceneLoaded is not null && _sceneLoadedCallbacks.ContainsKey(sceneName))
                _sceneLoadedCallbacks[sceneName] = afterSceneLoaded;
            return;
        }
        _sceneLoadedCallbacks[sceneName] = afterSceneLoaded;
        if (isAsync)
            SwitchSceneAsync(sceneName, OnSceneLoaded, LoadSceneMode.Additive, isSetActiveScene, isKept, OnSceneLoadProgress, OnSceneUnloaded);
        else
            SwitchSceneSync(sceneName, OnSceneLoaded, LoadSceneMode.Additive, isSetActiveScene, isKept, OnSceneUnloaded);
    }

    /// <summary>Unloads a scene and releases its bundle.</summary>
    public void RemoveScene(string sceneName)
    {
        if (BundleOf(sceneName) is { } bundle)
            Resources?.UnloadScene(bundle, sceneName);
        RemoveSceneAsync(sceneName);
    }

    public void SwitchSceneSync(string sceneName, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        scenePool!.LoadSceneSync(sceneName, onLoaded, mode, activate, isKept, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode);
        AfterSwitch(scenePool.GetSceneInfo(sceneName), $"SceneName:{sceneName}", mode, physicsMode);
    }

    public void SwitchSceneSync(int buildIndex, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        scenePool!.LoadSceneSync(buildIndex, onLoaded, mode, activate, isKept, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode);
        AfterSwitch(scenePool.GetSceneInfo(buildIndex), $"BuildIndex:{buildIndex}", mode, physicsMode);
    }

    public void SwitchSceneByPathSync(string scenePath, SceneLoaded onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        scenePool!.LoadSceneByPathSync(scenePath, onLoaded, mode, activate, isKept, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode);
        AfterSwitch(scenePool.GetSceneInfoByPath(scenePath), $"ScenePath:{scenePath}", mode, physicsMode);
    }

    public void SwitchSceneAsync(string sceneName, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneLoadProgress? onProgressed = null, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        IEnumerator Load() => scenePool!.LoadSceneAsync(sceneName, onLoaded, mode, activate, isKept, onProgressed, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode);
        if (Start(() => mode == LoadSceneMode.Single ? Change(sceneName, Load()) : Load(), $"SceneName:{sceneName}"))
            Entered(sceneName, mode);
    }

    public void SwitchSceneAsync(int buildIndex, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneLoadProgress? onProgressed = null, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        if (Start(() => scenePool!.LoadSceneAsync(buildIndex, onLoaded, mode, activate, isKept, onProgressed, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode), $"BuildIndex:{buildIndex}"))
            AfterSwitch(scenePool!.GetSceneInfo(buildIndex), $"BuildIndex:{buildIndex}", mode, physicsMode);
    }

    public void SwitchSceneByPathAsync(string scenePath, SceneLoaded? onLoaded, LoadSceneMode mode, bool activate, bool isKept = false, SceneLoadProgress? onProgressed = null, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default, LocalPhysicsMode physicsMode = default)
    {
        if (Start(() => scenePool!.LoadSceneByPathAsync(scenePath, onLoaded, mode, activate, isKept, onProgressed, onUnloaded, OnScenePreLoad, unloadOptions, physicsMode), $"Path:{scenePath}"))
            AfterSwitch(scenePool!.GetSceneInfoByPath(scenePath), $"ScenePath:{scenePath}", mode, physicsMode);
    }

    public void RemoveSceneAsync(string sceneName, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default) =>
        Start(() => scenePool!.UnloadSceneAsync(sceneName, onUnloaded, unloadOptions), $"SceneName:{sceneName} UnloadOptions:{unloadOptions}");

    public void RemoveSceneAsync(int buildIndex, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default) =>
        Start(() => scenePool!.UnloadSceneAsync(buildIndex, onUnloaded, unloadOptions), $"BuildIndex:{buildIndex} UnloadOptions:{unloadOptions}");

    public void RemoveSceneByPathAsync(string scenePath, SceneUnloaded? onUnloaded = null, UnloadSceneOptions unloadOptions = default) =>
        Start(() => scenePool!.UnloadSceneByPathAsync(scenePath, onUnloaded, unloadOptions), $"ScenePath:{scenePath} UnloadOptions:{unloadOptions}");

    /// <summary>Unloads all scenes that were kept over scene changes.</summary>
    public void RemoveAllRemainsScenes(UnloadSceneOptions unloadOptions = default) =>
        Start(() => scenePool!.UnloadAllRemainsScenes(unloadOptions), $"UnloadOptions:{unloadOptions}");

    public void ResetAllRemainsScenes() => scenePool?.ResetAllRemainsScenes();

    private ResManager? Resources => Find<ResManager>();

    private bool Start(Func<IEnumerator> routine, string what)
    {
        if (Find<CoroutineManager>() is { } routines)
        {
            routines.StartCoroutine(routine());
            return true;
        }
        Log.Error($"CoroutineManager 不存在!({what})");
        return false;
    }

    // The next scene change must start even if this one fails.
    private IEnumerator Change(string sceneName, IEnumerator load)
    {
        _changingTo = sceneName;
        try
        {
            yield return load;
            // Otherwise the player would be left in an empty scene.
            if (_nextChange is null && World.Get(sceneName) is null)
                throw new InvalidOperationException($"The scene '{sceneName}' can't be loaded.");
        }
        finally
        {
            var next = _nextChange;
            _changingTo = null;
            _nextChange = null;
            next?.Invoke();
        }
    }

    // The battle's root is kept; only its set-up runs again.
    private bool RestartBattle()
    {
        Clear();
        OEF.Instance.EndPauses();
        if (World.FindFirst<BattleMain>() is not { } battle)
            return false;
        battle.Awake_inner();
        battle.GameStart();
        return true;
    }

    private void AfterSwitch(ISceneInfo? info, string key, LoadSceneMode mode, LocalPhysicsMode physics)
    {
        if (info is { Valid: true })
            Entered(info.SceneName ?? currentScene, mode);
        else
            Log.Error($"场景信息创建失败!({key} Mode:{mode} PhysicsMode:{physics})");
    }

    private void Entered(string sceneName, LoadSceneMode mode)
    {
        if (sceneName == _SCENE_NAME_BATTLE)
            Quality.HasHardShadowsOnly = true;
        var leavesBattle = IsInBattle;
        RUZUManager.BDBreak("CBus", "afterChangeScene", this, sceneName);
        // A background that is a scene of its own doesn't end the battle.
        if (leavesBattle && mode == LoadSceneMode.Additive)
            return;
        currentScene = sceneName;
        // Some graphics settings apply only in battles.
        if (leavesBattle || IsInBattle)
            GameSetting.Instance.LoadPlayerConfig();
    }

    /// <summary>Called by the scene pool before it loads a scene: releases the old scene's resources and loads the new one's bundle.</summary>
    private void OnScenePreLoad(ISceneInfo info)
    {
        var sceneName = info.SceneName ?? "";
        if (RUZUManager.BDBreak("CBus", "beforeChangeScene", this, sceneName))
            return;
        if (info.Mode == LoadSceneMode.Additive)
        {
            if (BundleOf(sceneName) is { } added)
                Resources?.LoadScene(added, sceneName);
            return;
        }
        if (!IsDestroying)
            Resources?.BatchUnload(true, true, null);
        if (GameSetting.Instance.runMode != "trainSceneDebug")
            Clear();
        OEF.Instance.EndPauses();
        if (BundleOf(currentScene) is { } left)
            Resources?.UnloadScene(left, currentScene);
        if (BundleOf(sceneName) is { } bundle)
            Resources?.LoadScene(bundle, sceneName);
        if (Find<MainManager>() is { } main)
            main.bgSceneName = sceneName;
    }

    // Built-in scenes have no bundle.
    private string? BundleOf(string sceneName) =>
        !GameSetting.Instance.buildInSceneNameList.Contains(sceneName) && Find<DataManager>() is { } data ? data.sceneConfig.Get(sceneName) : null;

    private void OnSceneLoaded(int status, ISceneInfo? sceneInfo)
    {
        if (status != 0)
        {
            Log.Error($"场景加载失败!(Status:{status})");
            return;
        }
        if (sceneInfo is not { Valid: true })
        {
            Log.Error($"场景信息为null或无效!({(sceneInfo is null ? "Status:" + status + " SceneInfo:null" : Describe(status, sceneInfo))})");
            return;
        }
        if (sceneInfo.Target is { } scene && _sceneLoadedCallbacks.Remove(sceneInfo.SceneName ?? "", out var afterLoaded))
            afterLoaded?.Invoke(scene, sceneInfo.Mode);
    }

    private void OnSceneLoadProgress(ISceneInfo? sceneInfo, float progress)
    {
        if (sceneInfo is not { Valid: true })
            Log.Error(sceneInfo is null
                ? $"场景信息为null或无效!(Status:SceneInfo:null Progress:{progress:F2})"
                : $"场景信息为null或无效!(SceneName:{sceneInfo.SceneName} BuildIndex:{sceneInfo.BuildIndex} Path:{sceneInfo.Path} Progress:{progress:F2})");
        else if (Find<UIManager>() is null)
            Log.Error("GetManager() Failed(UIManager)!");
        else
            Find<LoadingManager>()?.SetLoadingPercent(sceneInfo, progress);
    }

    private void OnSceneUnloaded(int status, ISceneInfo sceneInfo)
    {
        var name = sceneInfo.SceneName ?? "";
        if (Find<DataManager>() is { } data && data.sceneConfig.Get(name) is { } bundle)
            Resources?.UnloadResByType(bundle, ResManager.ResType.Scene, "#[scene]" + name);
    }

    private static string Describe(int status, ISceneInfo info) => $"Status:{status} SceneName:{info.SceneName} BuildIndex:{info.BuildIndex} Path:{info.Path}";
}
