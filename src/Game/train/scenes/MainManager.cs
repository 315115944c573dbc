using Plume;

/// <summary>Switches the scene behind the panels of the main scene: the world map with the moving train, or another place.</summary>
public partial class MainManager : ManagerBase
{
    public static string TRAIN_MAP_SCENE_NAME = "TrainMap";

    /// <summary>Whether the map is streamed in cells.</summary>
    public static bool isSliceLoad;

    private string _bgSceneName = "";
    private Action? _sceneLoadCallback;
    private string _pendingScene = "";
    private int _delaySteps;
    private bool _isAddScene = true;
    private int _changeSceneEffectFrames;
    private Tween? _tween;

    /// <summary>The main scene's own camera.</summary>
    public SceneObject? cam;

    /// <summary>Whether <see cref="cam"/> is being moved.</summary>
    public bool cameraTween;

    /// <summary>The scene below all others; a new one has nothing behind its panels yet.</summary>
    public string bgSceneName
    {
        get => _bgSceneName;
        set => (_bgSceneName, curSceneName) = (value, "");
    }

    /// <summary>The scene behind the panels, also while it is loading.</summary>
    public string curSceneName { get; private set; } = "";

    private static InternalTrainManager? Journey => Partner.Manager<TrainManager>().InternalTrainManager;

    public void Start()
    {
        _changeSceneEffectFrames = (CBus.Instance.GetCA(99900001) as DefaultConfigCA)?.changeSceneEffectTime ?? 0;
        cam = World.Find("EnvCamera");
        OEF.Instance.AddCantPauseLink(this, CantPauseUpdate);
    }

    public override void Destroy()
    {
        World.Unloaded -= AfterSceneUnloaded;
        base.Destroy();
    }

    /// <summary>Shows another scene behind the panels after a delay in steps, then calls back.</summary>
    public void SetTrainMode(bool isActive, string scene, int delaySteps, Action? sceneLoadCallback)
    {
        var arguments = new object?[] { isActive, scene, delaySteps, sceneLoadCallback };
        if (RUZUManager.BDBreak("MainManager", "beforeSetTrainMode", this, arguments))
            return;
        if (scene == "TrainMap")
            scene = TRAIN_MAP_SCENE_NAME;
        else if (Alive(CBus.Instance.mainGO) && CBus.Instance.mainGO.Get<AudioListener>() is { } listener)
            listener.Enabled = true;
        if (scene == _pendingScene)
        {
            Log.Error("重复加载" + scene);
            return;
        }
        _sceneLoadCallback = sceneLoadCallback;
        if (scene.Equals(curSceneName, StringComparison.OrdinalIgnoreCase))
        {
            (_pendingScene, _delaySteps) = ("", 0);
            SetTrainViewFilter(0, false);
            return;
        }
        DelayLoading(scene, delaySteps, true);
        RUZUManager.BDBreak("MainManager", "afterSetTrainMode", this, arguments);
    }

    public void DelayLoading(string scene, int delaySteps, bool isAdd)
    {
        // A new request replaces a pending one.
        (_isAddScene, _pendingScene, _delaySteps) = (isAdd, scene, delaySteps);
        if (delaySteps == 0)
            DelayLoadScene(scene, isAdd);
    }

    public void DelayLoadScene(string scene, bool isAdd)
    {
        // A scene that is being unloaded can be loaded again only after that.
        if (isAdd && scene != curSceneName && World.Get(scene) is not null)
        {
            (_isAddScene, _pendingScene, _delaySteps) = (isAdd, scene, 1);
            return;
        }
        if (curSceneName != "")
        {
            World.Unloaded -= AfterSceneUnloaded;
            World.Unloaded += AfterSceneUnloaded;
            if (World.Get(curSceneName) is not null)
                CBus.Instance.RemoveSceneAsync(curSceneName);
        }
        UnloadLastScene(curSceneName);
        (curSceneName, _pendingScene) = (scene, "");
        if (isAdd)
            CBus.Instance.AddScene(scene, true, AfterSceneLoaded, false, true);
        else
            CBus.Instance.ChangeScene(scene, null, null, AfterSceneLoaded);
    }

    /// <summary>Releases the resources of a scene that is being left.</summary>
    public void UnloadLastScene(string name)
    {
        if (RUZUManager.BDBreak("MainManager", "beforeUnloadLastScene", this, this))
            return;
        if (name == "" || name != TRAIN_MAP_SCENE_NAME)
        {
            Partner.Manager<TimelineManager>().ClearRes();
            return;
        }
        Partner.Manager<LODGroupIJob.Streaming.LodAssetLoadManager>().Clean();
        Partner.Manager<TrainEnvirParamManager>().Unload();
        Partner.Manager<ResManager>().UnloadScene(name, name);
        Partner.ManagerOrNone<SliceSceneManager>()?.UnloadAll();
    }

    private void AfterSceneLoaded(Scene scene, LoadSceneMode mode)
    {
        // Another scene was requested meanwhile. One that has replaced all others must stay, since nothing else is there.
        if (scene.Name != curSceneName && mode == LoadSceneMode.Additive)
        {
            CBus.Instance.RemoveSceneAsync(scene.Name);
            return;
        }
        if (scene.Name == TRAIN_MAP_SCENE_NAME)
        {
            if (Journey is { } journey)
                journey.IsInTrainMap = true;
            if (isSliceLoad)
                Partner.ManagerOrNone<SliceSceneManager>()?.Start();
        }
        if (scene.Name == curSceneName)
        {
            World.Activate(scene);
            var callback = _sceneLoadCallback;
            _sceneLoadCallback = null;
            callback?.Invoke();
        }
        SetTrainViewFilter(_changeSceneEffectFrames, false);
    }

    private void AfterSceneUnloaded(Scene scene)
    {
        if (scene.Name == TRAIN_MAP_SCENE_NAME && Alive(Journey?.TranCamera))
            Journey.TranCamera.SetActive(false);
        if (Partner.ManagerOrNone<HomeTrainManager>() is { isOtherUse: false } home && Alive(home.trainTran))
            home.trainTran.LocalPosition = Vector3.Zero;
    }

    private void CantPauseUpdate()
    {
        if (_delaySteps > 0 && --_delaySteps == 0)
            DelayLoadScene(_pendingScene, _isAddScene);
    }
}
