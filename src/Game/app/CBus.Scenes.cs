using System.Collections;
using Scenes.Protocol;

public partial class CBus
{
    private readonly Dictionary<string, Action<Scene, LoadSceneMode>?> _afterSceneLoadedCaches = [];
    private IScenePool? _scenePool;
    private string _loadSceneName = "";
    private bool _isSetLoadSceneActive;

    // The scene to which a change is under way, and the change that follows it.
    private string? _changingTo;
    private Action? _nextChange;

    /// <summary>Run by the next scene root instead of opening its default panel.</summary>
    public Action? callbackChangeSence;

    /// <summary>Run by the next scene root after it opened its default panel.</summary>
    public Action? callbackChangeSenceDefaultPanel;

    public IScenePool? scenePool => _scenePool;

    /// <summary>Whether the old scene was left and the new one hasn't loaded yet.</summary>
    public bool IsBetweenScenes => IsChangingScene && _isDestroying;

    internal bool IsChangingScene => _changingTo is not null;

    /// <summary>
    /// Changes to another scene; asking for the running battle restarts it in place. Only one change runs at a time, and of the requests
    /// made meanwhile only the last one is carried out.
    /// </summary>
    public void ChangeScene(string sceneName, Action? action = null, Action? defaultUIAction = null, Action<Scene, LoadSceneMode>? afterSceneLoaded = null, bool iRemains = false)
    {
        if (RUZUManager.HasBDID("CBus") && RUZUManager.BDBreak("CBus", "beforeChangeScene", this, new object?[] { sceneName, action, defaultUIAction, afterSceneLoaded, iRemains }))
            return;
        if (!IsChangingScene)
            Leave(sceneName, action, defaultUIAction, afterSceneLoaded, iRemains);
        // After a failure only the error scene may follow.
        else if (!errored || sceneName == ErrorSceneName)
            _nextChange = sceneName == _changingTo ? null : () => Leave(sceneName, action, defaultUIAction, afterSceneLoaded, iRemains);
    }

    private void Leave(string sceneName, Action? action, Action? defaultUIAction, Action<Scene, LoadSceneMode>? afterSceneLoaded, bool iRemains)
    {
        if (_scenePool!.GetSceneInfo(sceneName) is not null)
        {
            Log.Warning($"当前场景已存在!(SceneName:{sceneName})");
            if (sceneName == _SCENE_NAME_BATTLE)
                RestartBattle();
            (GetManager("LoadingManager", true) as LoadingManager)?.SetLoadingPercent(1);
            return;
        }
        if (sceneName != MainManager.TRAIN_MAP_SCENE_NAME && Alive(mainGO) && mainGO.Get<AudioListener>() is { } listener)
            listener.Enabled = true;
        _afterSceneLoadedCaches[sceneName] = afterSceneLoaded;
        callbackChangeSence = action;
        callbackChangeSenceDefaultPanel = defaultUIAction;
        OEF.Instance.RecycleProducts();
        Clear();
        SwitchSceneAsync(sceneName, OnSceneLoaded, LoadSceneMode.Single, true, iRemains, OnSceneLoadProgress, OnSceneUnloaded);
    }

    /// <summary>Loads a scene beside the others.</summary>
    public void AddScene(string sceneName, bool isAsync, Action<Scene, LoadSceneMode>? afterSceneLoaded = null, bool isSetActiveScene = false, bool iRemains = false)
    {
        if (_scenePool!.GetSceneInfo(sceneName) is not null)
            return;
        _afterSceneLoadedCaches[sceneName] = afterSceneLoaded;
        _loadSceneName = sceneName;
        _isSetLoadSceneActive = isSetActiveScene;
        if (isAsync)
            SwitchSceneAsync(sceneName, OnSceneLoaded, LoadSceneMode.Additive, _isSetLoadSceneActive, iRemains, OnSceneLoadProgress, OnSceneUnloaded);
        else
            SwitchSceneSync(sceneName, OnSceneLoaded, LoadSceneMode.Additive, _isSetLoadSceneActive, iRemains, OnSceneUnloaded);
    }

    /// <summary>Unloads a scene and releases its bundle.</summary>
    public void RemoveScene(string sceneName)
    {
        if (BundleOf(sceneName) is { } bundle)
            Resources?.UnloadScene(bundle, sceneName);
        RemoveSceneAsync(sceneName);
    }

    public void SwitchSceneSync(string iSceneName, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        _scenePool!.LoadSceneSync(iSceneName, iOnLoaded, iMode, iActivate, iRemains, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode);
        AfterSwitch(_scenePool.GetSceneInfo(iSceneName), $"SceneName:{iSceneName}", iMode, iPhysicsMode);
    }

    public void SwitchSceneSync(int iBuildIndex, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        _scenePool!.LoadSceneSync(iBuildIndex, iOnLoaded, iMode, iActivate, iRemains, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode);
        AfterSwitch(_scenePool.GetSceneInfo(iBuildIndex), $"BuildIndex:{iBuildIndex}", iMode, iPhysicsMode);
    }

    public void SwitchSceneByPathSync(string iScenePath, SceneLoaded iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        _scenePool!.LoadSceneByPathSync(iScenePath, iOnLoaded, iMode, iActivate, iRemains, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode);
        AfterSwitch(_scenePool.GetSceneInfoByPath(iScenePath), $"ScenePath:{iScenePath}", iMode, iPhysicsMode);
    }

    public void SwitchSceneAsync(string iSceneName, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneLoadProgress? iOnProgressed = null, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        IEnumerator Load() => _scenePool!.LoadSceneAsync(iSceneName, iOnLoaded, iMode, iActivate, iRemains, iOnProgressed, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode);
        if (Start(() => iMode == LoadSceneMode.Single ? Change(iSceneName, Load()) : Load(), $"SceneName:{iSceneName}"))
            Entered(iSceneName);
    }

    public void SwitchSceneAsync(int iBuildIndex, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneLoadProgress? iOnProgressed = null, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        if (Start(() => _scenePool!.LoadSceneAsync(iBuildIndex, iOnLoaded, iMode, iActivate, iRemains, iOnProgressed, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode), $"BuildIndex:{iBuildIndex}"))
            AfterSwitch(_scenePool!.GetSceneInfo(iBuildIndex), $"BuildIndex:{iBuildIndex}", iMode, iPhysicsMode);
    }

    public void SwitchSceneByPathAsync(string iScenePath, SceneLoaded? iOnLoaded, LoadSceneMode iMode, bool iActivate, bool iRemains = false, SceneLoadProgress? iOnProgressed = null, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default, LocalPhysicsMode iPhysicsMode = default)
    {
        if (Start(() => _scenePool!.LoadSceneByPathAsync(iScenePath, iOnLoaded, iMode, iActivate, iRemains, iOnProgressed, iOnUnloaded, ScenePreLoad, iUnloadOptions, iPhysicsMode), $"Path:{iScenePath}"))
            AfterSwitch(_scenePool!.GetSceneInfoByPath(iScenePath), $"ScenePath:{iScenePath}", iMode, iPhysicsMode);
    }

    public void RemoveSceneAsync(string iSceneName, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default) =>
        Start(() => _scenePool!.UnloadSceneAsync(iSceneName, iOnUnloaded, iUnloadOptions), $"SceneName:{iSceneName} UnloadOptions:{iUnloadOptions}");

    public void RemoveSceneAsync(int iBuildIndex, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default) =>
        Start(() => _scenePool!.UnloadSceneAsync(iBuildIndex, iOnUnloaded, iUnloadOptions), $"BuildIndex:{iBuildIndex} UnloadOptions:{iUnloadOptions}");

    public void RemoveSceneByPathAsync(string iScenePath, SceneUnloaded? iOnUnloaded = null, UnloadSceneOptions iUnloadOptions = default) =>
        Start(() => _scenePool!.UnloadSceneByPathAsync(iScenePath, iOnUnloaded, iUnloadOptions), $"ScenePath:{iScenePath} UnloadOptions:{iUnloadOptions}");

    /// <summary>Unloads every scene that was marked to stay.</summary>
    public void RemoveAllRemainsScenes(UnloadSceneOptions iUnloadOptions = default) =>
        Start(() => _scenePool!.UnloadAllRemainsScenes(iUnloadOptions), $"UnloadOptions:{iUnloadOptions}");

    public void ResetAllRemainsScenes() => _scenePool?.ResetAllRemainsScenes();

    private ResManager? Resources => GetManager("ResManager", true) as ResManager;

    private bool Start(Func<IEnumerator> routine, string what)
    {
        if (GetManager("CoroutineManager", true) is CoroutineManager routines)
        {
            routines.StartCoroutine(routine());
            return true;
        }
        Log.Error($"CoroutineManager 不存在!({what})");
        return false;
    }

    // Ends also when the load fails.
    private IEnumerator Change(string sceneName, IEnumerator load)
    {
        _changingTo = sceneName;
        try
        {
            yield return load;
        }
        finally
        {
            var next = _nextChange;
            _changingTo = null;
            _nextChange = null;
            next?.Invoke();
        }
    }

    // The battle's root stays: the set-up template runs on it again.
    private void RestartBattle()
    {
        OEF.Instance.RecycleProducts();
        Clear();
        if (World.FindFirst<BattleMain>() is not { } battle)
            return;
        battle.Awake_inner();
        battle.GameStart();
    }

    private void AfterSwitch(ISceneInfo? info, string key, LoadSceneMode mode, LocalPhysicsMode physics)
    {
        if (info is { Valid: true })
            Entered(info.SceneName ?? "");
        else
            Log.Error($"场景信息创建失败!({key} Mode:{mode} PhysicsMode:{physics})");
    }

    private void Entered(string sceneName)
    {
        if (sceneName == _SCENE_NAME_BATTLE)
            Quality.HasHardShadowsOnly = true;
        var leavesBattle = IsInBattle;
        RUZUManager.BDBreak("CBus", "afterChangeScene", this, sceneName);
        currentScene = sceneName;
        // Some graphics settings apply only in battles.
        if (leavesBattle || IsInBattle)
            GameSetting.Instance.LoadPlayerConfig();
    }

    /// <summary>Called by the scene pool before it loads a scene: frees what the old one held and fetches the new one's bundle.</summary>
    private void ScenePreLoad(ISceneInfo info)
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
        if (!_isDestroying)
            Resources?.BatchUnload(true, true, null);
        if (GameSetting.Instance.runMode != "trainSceneDebug")
            Clear();
        OEF.Instance.EndPauses();
        if (BundleOf(currentScene) is { } left)
            Resources?.UnloadScene(left, currentScene);
        if (BundleOf(sceneName) is { } bundle)
            Resources?.LoadScene(bundle, sceneName);
        _loadSceneName = sceneName;
        if (GetManager("MainManager", true) is MainManager main)
            main.bgSceneName = sceneName;
    }

    // Built-in scenes have no bundle.
    private string? BundleOf(string sceneName) =>
        !GameSetting.Instance.buildInSceneNameList.Contains(sceneName) && GetManager("DataManager", true) is DataManager data ? data.sceneConfig.Get(sceneName) : null;

    private void OnSceneLoaded(int iStatus, ISceneInfo? iSceneInfo)
    {
        if (iStatus != 0)
        {
            Log.Error($"场景加载失败!(Status:{iStatus})");
            return;
        }
        if (iSceneInfo is not { Valid: true })
        {
            Log.Error($"场景信息为null或无效!({(iSceneInfo is null ? "Status:" + iStatus + " SceneInfo:null" : Describe(iStatus, iSceneInfo))})");
            return;
        }
        if (iSceneInfo.Target is { } scene && _afterSceneLoadedCaches.Remove(iSceneInfo.SceneName ?? "", out var afterLoaded))
            afterLoaded?.Invoke(scene, iSceneInfo.Mode);
    }

    private void OnSceneLoadProgress(ISceneInfo? iSceneInfo, float iProgress)
    {
        if (iSceneInfo is not { Valid: true })
            Log.Error(iSceneInfo is null
                ? $"场景信息为null或无效!(Status:SceneInfo:null Progress:{iProgress:F2})"
                : $"场景信息为null或无效!(SceneName:{iSceneInfo.SceneName} BuildIndex:{iSceneInfo.BuildIndex} Path:{iSceneInfo.Path} Progress:{iProgress:F2})");
        else if (GetManager("UIManager", true) is null)
            Log.Error("GetManager() Failed(UIManager)!");
        else
            (GetManager("LoadingManager", true) as LoadingManager)?.SetLoadingPercent(iSceneInfo, iProgress);
    }

    private void OnSceneUnloaded(int iStatus, ISceneInfo iSceneInfo)
    {
        var name = iSceneInfo.SceneName ?? "";
        if (GetManager("DataManager", true) is DataManager data && data.sceneConfig.Get(name) is { } bundle)
            Resources?.UnloadResByType(bundle, ResManager.ResType.Scene, "#[scene]" + name);
    }

    private static string Describe(int status, ISceneInfo info) => $"Status:{status} SceneName:{info.SceneName} BuildIndex:{info.BuildIndex} Path:{info.Path}";
}
