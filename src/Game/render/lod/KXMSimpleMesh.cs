using LODGroupIJob;
using LODGroupIJob.Streaming;

/// <summary>Shows a loader's mesh, and gives it back when it isn't needed.</summary>
public class KXMSimpleMesh : Component
{
    private const string fbxExp = ".fbx";

    private int lodIndex;
    private MeshRenderer? mr;

    /// <summary>The number under which it counts while the player waits.</summary>
    public int id;

    public KXMeshLoader? data;

    /// <summary>Somebody else executes it.</summary>
    public bool isInited;

    /// <summary>Hears which level has arrived.</summary>
    public Action<int>? callback;

    public LoadState state { get; private set; }

    /// <summary>Keeps it out of what is switched by distance.</summary>
    public bool artState;

    public string gcKey = "";

    public MeshRenderer? Renderer => mr;

    private string MeshPath => data!.meshPath + (data.meshType == MeshType.FBX ? fbxExp : "");

    private static LodAssetLoadManager? Counter => Partner.ManagerOrNone<LodAssetLoadManager>();

    public void Execute(int lodIndex)
    {
        if (state is LoadState.Loading or LoadState.Loaded or LoadState.Unload)
            return;
        this.lodIndex = lodIndex;
        data ??= Owner.Get<KXMeshLoader>();
        id = Counter?.AddLoadingItem(this) ?? -1;
        state = LoadState.Loading;
        var resources = Partner.Manager<ResManager>();
        var mesh = data!.meshType == MeshType.Mesh
            ? resources.GetRes<Mesh>(MeshPath, gcKey)
            : FindIn(resources.GetRes<Template>(MeshPath, gcKey)?.Root);
        var materials = data.matPath.Select(path => resources.GetRes<Material>(path, gcKey)).ToArray();
        // What is missing has been logged; the rest of the map goes on.
        if (mesh is not null)
            Show(mesh, materials);
    }

    public void Unload()
    {
        if (state is LoadState.None or LoadState.UnLoaded)
            return;
        Counter?.RemoveLoadingItem(this);
        if (Partner.ManagerOrNone<ResManager>() is { } resources)
            foreach (var path in data!.matPath.Append(MeshPath))
                resources.UnloadRes(path, false, gcKey);
        if (Alive(mr))
        {
            mr.Materials.Clear();
            mr.Mesh = null;
        }
        state = LoadState.UnLoaded;
    }

    public void SetActive(bool sta)
    {
        if (Alive(mr))
            mr.Enabled = sta;
    }

    protected override void OnDestroyed()
    {
        if (CBus.Exists)
            Unload();
    }

    private Mesh? FindIn(SceneObject? model) =>
        model?.GetAllBelow<MeshRenderer>(includeInactive: true).FirstOrDefault(part => part.Mesh?.Name == data!.objName)?.Mesh;

    private void Show(Mesh mesh, Material?[] materials)
    {
        mr = Owner.GetOrAdd<MeshRenderer>();
        mr.Mesh = mesh;
        mr.Materials.Clear();
        mr.Materials.AddRange(materials);
        (mr.CastsShadow, mr.ReceivesShadow) = (data!.castsShadow, data.reveiveShadow);
        state = LoadState.Loaded;
        if (data.Owner.Get<IKXMMeshLoaderBehavior>() is { isKXMLoaded: false } waiting)
            waiting.OnKXMLoaded();
        callback?.Invoke(lodIndex);
    }
}
