using KxEffect;

namespace tarn.home;

/// <summary>Knows the camera of each view of the train and its world, and switches between them.</summary>
public partial class TrainCameraManager : ManagerBase, IResGCKey
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    /// <summary>The last kind of camera for which requests are kept until it exists.</summary>
    private const enCameraType LastAwaited = enCameraType.CoachFactory;

    public OrderedDictionary<enCameraType, SceneObject> camsDic = [];
    public Dictionary<enCameraType, string> camsPPPathDic = [];

    /// <summary>Requests to cameras that don't exist yet, in order.</summary>
    public List<CameraPostRequset> cameraPostRequset = [];

    public enCameraType curCameraType;

    /// <summary>Whether the view must not change.</summary>
    public bool enCameraLock;

    public void AddCamera(enCameraType type, SceneObject camera)
    {
        var isNew = !camsDic.ContainsKey(type);
        camsDic[type] = camera;
        if (isNew)
            CheckRequset(type, camera);
    }

    public void RemoveCamera(enCameraType type) => camsDic.Remove(type);

    public SceneObject? GetCameraObj(enCameraType type) => camsDic.TryGetValue(type, out var camera) && Alive(camera) ? camera : null;

    public Camera? GetCamera(enCameraType type) => GetCameraObj(type)?.Get<Camera>();

    public SceneObject? GetCurCamera() => GetCameraObj(curCameraType);

    public bool CheckCameraExsit(int type) => camsDic.ContainsKey((enCameraType)type);

    public void SetCameraLock(bool isLock) => enCameraLock = isLock;

    public void OpenCamera(int type) => OpenCamera((enCameraType)type);

    /// <summary>Shows one camera and hides the others, at once or when they are created.</summary>
    public void OpenCamera(enCameraType type)
    {
        if (enCameraLock)
            return;
        curCameraType = type;
        if (!camsDic.ContainsKey(type))
            for (var kind = enCameraType.World; kind <= LastAwaited; kind++)
                AddRequest(kind, null, kind == type ? enCameraActiveSta.Active : enCameraActiveSta.UnActive);
        foreach (var (kind, camera) in camsDic)
            if (Alive(camera))
                camera.SetActive(kind == type);
    }

    /// <summary>Adds a request, unless it repeats the last one for the same camera.</summary>
    public void AddRequest(enCameraType type, string? path, enCameraActiveSta active)
    {
        if (cameraPostRequset.FindLast(request => request.type == type) is { } last && last.postPath == path && last.active == active)
            return;
        cameraPostRequset.Add(new() { type = type, postPath = path, active = active });
    }

    /// <summary>Executes the requests that were waiting for a camera.</summary>
    public void CheckRequset(enCameraType type, SceneObject camera)
    {
        foreach (var request in cameraPostRequset)
        {
            if (request.type != type || request.postPath is { } path && !Load(type, camera, path))
                continue;
            if (request.active != enCameraActiveSta.None)
                camera.SetActive(request.active == enCameraActiveSta.Active);
            request.isUsed = true;
        }
        cameraPostRequset.RemoveAll(request => request.isUsed);
    }

    /// <summary>Sets the post-processing profile of a camera, and releases those of all others.</summary>
    public void SetPostProcessing(int type, string path)
    {
        UnloadPost();
        var kind = (enCameraType)type;
        if (!camsDic.ContainsKey(kind))
            cameraPostRequset.Add(new() { type = kind, postPath = path });
        else if (GetCameraObj(kind) is { } camera)
            Load(kind, camera, path);
    }

    public void UnloadPost()
    {
        foreach (var path in camsPPPathDic.Values)
            Resources.UnloadRes(path, false, this);
        camsPPPathDic.Clear();
    }

    public override void Clear()
    {
        base.Clear();
        camsDic.Clear();
        cameraPostRequset.Clear();
    }

    public override void Destroy()
    {
        UnloadPost();
        base.Destroy();
    }

    private bool Load(enCameraType type, SceneObject camera, string path)
    {
        if (camera.Get<KXUBer>() is not { } effect)
            return false;
        if (camsPPPathDic.Remove(type, out var last))
            Resources.UnloadRes(last, false, this);
        effect.profile = Resources.GetRes<Material>(path, this);
        camsPPPathDic[type] = path;
        return true;
    }
}
