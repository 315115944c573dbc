using LODGroupIJob.JobSystem;
using Scenes.Data;
using Scenes.Protocol;

namespace LODGroupIJob.Streaming;

/// <summary>Counts the world map's streamed meshes for the loading screen, and runs a queue of single loads by priority.</summary>
public class LodAssetLoadManager : ManagerBase
{
    private static LoadingManager? Loading => Partner.ManagerOrNone<LoadingManager>();
    private static TrainCameraManager? Cameras => Partner.ManagerOrNone<TrainCameraManager>();

    private const int MaxWaitSteps = 3600;
    private const float Enough = 0.9f;
    private const string Environment = "environment/";

    public static LoadState state;

    private readonly Dictionary<int, KXMSimpleMesh> _meshes = [];
    private readonly List<LODLoadHandle> _loadingList = [];

    private int _stepsLeft;
    private int _nextId;

    /// <summary>The loading screen's entry for the map's streamed meshes.</summary>
    public ISceneInfo? sceneInfo;

    /// <summary>The queued loads: the lowest priority number first, then the nearest.</summary>
    public readonly List<LODLoadHandle> loadQueue = [];

    public override void Init()
    {
        base.Init();
        var info = new SceneInfo();
        info.SetLoadInfo("TrainMapAsset", LoadSceneMode.Single, false, false, default, default);
        sceneInfo = info;
    }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
    }

    public override void Destroy()
    {
        OEF.Instance.Remove(this);
        base.Destroy();
        Partner.ManagerOrNone<ResManager>()?.BatchUnload(true, true, Environment);
    }

    /// <summary>Starts to report progress to the loading screen.</summary>
    public void StartLoading()
    {
        _stepsLeft = MaxWaitSteps;
        state = _meshes.Count == 0 ? LoadState.Loaded : LoadState.Loading;
        Tell(state == LoadState.Loaded ? 1 : 0);
    }

    /// <summary>Shows the loading screen again when meshes are still loading.</summary>
    public void DelayLoading()
    {
        if (state is LoadState.Loading or LoadState.None)
            return;
        if (_meshes.Count > 0)
            LODGroupManager.Instance.Dirty = true;
        if (_meshes.Values.Any(mesh => mesh.state == LoadState.Loading))
        {
            Loading?.OpenLoading();
            StartLoading();
        }
        else
            Log.Error(_meshes.Count == 0 ? "DelayLoading loadingLink.Count == 0" : "DelayLoading Loaded == 0");
    }

    /// <summary>Releases every mesh.</summary>
    public void Clean()
    {
        loadQueue.Clear();
        foreach (var mesh in _meshes.Values.Where(Alive).ToArray())
            mesh.Unload();
        _meshes.Clear();
        _nextId = 0;
    }

    /// <returns>The mesh's id, or -1 for one that is being unloaded.</returns>
    public int AddLoadingItem(KXMSimpleMesh mesh)
    {
        if (mesh.state is LoadState.UnLoading or LoadState.Unload)
            return -1;
        _meshes[_nextId] = mesh;
        return _nextId++;
    }

    public void RemoveLoadingItem(KXMSimpleMesh mesh) => _meshes.Remove(mesh.id);

    public void CheckLoadingItem()
    {
        foreach (var (id, mesh) in _meshes)
            Log.Error($"{id} {mesh.Owner.Name}");
    }

    public LODLoadHandle LoadAsset(LOD controller, string address, int priority, float distance) => new(controller, address, priority, distance);

    /// <summary>Queues a load, and starts it as soon as possible.</summary>
    public void Start(LODLoadHandle handle)
    {
        var place = loadQueue.FindIndex(other => (other.Priority, other.Distance).CompareTo((handle.Priority, handle.Distance)) >= 0);
        loadQueue.Insert(place < 0 ? loadQueue.Count : place, handle);
        StartNext();
    }

    public void UnloadAsset(LODLoadHandle handle)
    {
        loadQueue.Remove(handle);
        handle.UnloadAsset();
    }

    private void StartNext()
    {
        while (loadQueue.Count > 0 && _loadingList.Count < GameSetting.Instance.abLoadingMax)
        {
            var handle = loadQueue[0];
            loadQueue.RemoveAt(0);
            _loadingList.Add(handle);
            handle.Completed += done =>
            {
                _loadingList.Remove(done);
                StartNext();
            };
            if (!handle.Start())
                _loadingList.Remove(handle);
        }
    }

    private void Update()
    {
        if (state != LoadState.Loading || (Cameras?.GetCameraObj(enCameraType.World) ?? World.Find("Main_Camera")) is not { } camera)
            return;
        // Levels of detail are chosen only while the map's camera draws.
        camera.SetActive(true);
        var ratio = _meshes.Count == 0 ? 1 : (float)_meshes.Values.Count(mesh => Alive(mesh) && mesh.state == LoadState.Loaded) / _meshes.Count;
        Tell(ratio);
        if (--_stepsLeft > 0 && ratio <= Enough)
            return;
        Tell(1);
        state = LoadState.Loaded;
        // Another view may have been opened meanwhile.
        camera.SetActive(Cameras is not { curCameraType: not enCameraType.World });
    }

    private void Tell(float ratio) => Loading?.SetLoadingPercent(sceneInfo!, ratio);
}
