using Common.Display;
using LODGroupIJob.JobSystem;
using LODGroupIJob.Streaming;

/// <summary>Streams the world map: its cells are scenes of their own, loaded while they are in the world camera's view.</summary>
public partial class SliceSceneManager : ManagerBase
{
    private static DisplayManager? Displays => Partner.ManagerOrNone<DisplayManager>();

    /// <summary>The factor of the column in a cell's id.</summary>
    public const int SCENE_ID_NUM = 10000;

    /// <summary>Added to both coordinates in ids and names, so that they are never negative.</summary>
    public const int SCENE_SAFE_ID = 100;

    private const int CameraFarStart = 50;
    private const int CameraFarSpeed = 600;
    private const float CheckSeconds = 2;
    private const int DelaySteps = 2;

    /// <summary>Called with each cell's scene when it is set up.</summary>
    public Action<Scene>? OnCrunkLoad;

    public Camera? targetCam;

    private float _checkPositionTimer;
    private int _delayLoadTimer;
    private bool _isRunning;

    public override void InitParams()
    {
        base.InitParams();
        OnCrunkLoad = null;
        if (Partner.ManagerOrNone<TrainEnvirParamManager>() is { } environment)
            OnCrunkLoad += environment.CrunkLoad;
    }

    /// <summary>Starts to stream around the world camera.</summary>
    public void Start()
    {
        OEF.Instance.Add(this, Update);
        targetCam = WorldCamera;
        Partner.ManagerOrNone<LodAssetLoadManager>()?.StartLoading();
        _isRunning = true;
        _checkPositionTimer = 0;
        if (Alive(targetCam))
            targetCam.Far = CameraFarStart;
        Partner.ManagerOrNone<TrainEffectManager>()?.Start();
        StartCull();
    }

    /// <summary>Called in each fixed step of the scene: loads the next cell shortly after one was set up.</summary>
    public void FixedUpdate()
    {
        if (_delayLoadTimer > 0 && --_delayLoadTimer == 0)
            LoadNextScene();
    }

    /// <summary>Stops streaming. Cells that are still loading are unloaded afterwards.</summary>
    public void UnloadAll()
    {
        _isRunning = false;
        foreach (var (x, y) in _loadedCells.Select(Sceneid2Pos))
            UnloadScene(x, y);
        _loadedCells.Clear();
        _loadQueue.Clear();
    }

    public override void Clear()
    {
        base.Clear();
        UnloadAll();
        ForgetCells();
        Partner.ManagerOrNone<TrainEffectManager>()?.ShutDown();
    }

    /// <summary>Makes levels of detail be chosen before each draw, and forces the first pass.</summary>
    public void StartCull()
    {
        var details = LODGroupManager.Instance;
        Camera.BeforeDraw -= details.HandleCameraBeforeCull;
        Camera.BeforeDraw += details.HandleCameraBeforeCull;
        details.ForceDirty = true;
    }

    /// <summary>An object and all its descendants, as a tree.</summary>
    public static TreeNode<SceneObject> BuildTreeView(SceneObject thing)
    {
        var node = new TreeNode<SceneObject>(thing);
        foreach (var child in thing.Children)
            node.AddChild(BuildTreeView(child));
        return node;
    }

    private static Camera? WorldCamera => Partner.ManagerOrNone<TrainCameraManager>()?.GetCamera(enCameraType.World);

    private void Update()
    {
        if (!_isRunning || !Alive(targetCam))
            return;
        CameraFarLarger();
        _checkPositionTimer -= Clock.Delta;
        if (_checkPositionTimer >= 0)
            return;
        _checkPositionTimer = CheckSeconds;
        ThinkBurst();
    }

    /// <summary>Moves the far clipping plane out to the player's view distance, so that the first cells have time to load.</summary>
    public void CameraFarLarger()
    {
        var wanted = GameSetting.Instance.currentVisualFarNum;
        if (targetCam!.Far > wanted)
            targetCam.Far = wanted;
        else if (targetCam.Far < wanted)
            targetCam.Far += Clock.Delta * CameraFarSpeed;
    }
}
