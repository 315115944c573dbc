using LODGroupIJob;
using LODGroupIJob.Streaming;

/// <summary>Shows a loader's mesh, and releases it when it isn't needed.</summary>
public class KXMSimpleMesh : Component
{
    private static LodAssetLoadManager? Counter => Partner.ManagerOrNone<LodAssetLoadManager>();

    private const string FbxExtension = ".fbx";

    private int _lodIndex;
    private int _awaited;
    private Asset? _source;
    private Material?[] _materials = [];

    /// <summary>Its id among the meshes that the loading screen waits for.</summary>
    public int id;

    public KXMeshLoader? data;

    /// <summary>Whether a group loads it, so that it isn't loaded by itself.</summary>
    public bool isInited;

    /// <summary>Called with the level that has loaded.</summary>
    public Action<int>? callback;

    public LoadState state { get; private set; }

    /// <summary>Marks it for culling by distance, even if it is inactive.</summary>
    public bool artState;

    public string gcKey = "";

    public MeshRenderer? Renderer { get; private set; }

    private string MeshPath => data!.meshPath + (data.meshType == MeshType.FBX ? FbxExtension : "");

    public void Execute(int lodIndex)
    {
        if (state is LoadState.Loading or LoadState.Loaded or LoadState.Unload)
            return;
        LoadSync(lodIndex);
    }

    public void LoadSync(int lodIndex)
    {
        if (!Begin(lodIndex))
            return;
        var resources = Partner.Manager<ResManager>();
        _source = data!.meshType == MeshType.Mesh ? resources.GetRes<Mesh>(MeshPath, gcKey) : resources.GetRes<Template>(MeshPath, gcKey);
        _materials = [.. data.matPath.Select(path => resources.GetRes<Material>(path, gcKey))];
        OnResLoaded();
    }

    /// <summary>Loads in the background. An unload in the meantime takes effect at the end.</summary>
    public void LoadAsync(int lodIndex)
    {
        if (!Begin(lodIndex))
            return;
        var resources = Partner.Manager<ResManager>();
        var paths = data!.matPath;
        (_awaited, _materials) = (paths.Length + 1, new Material?[paths.Length]);
        if (data.meshType == MeshType.Mesh)
            resources.GetResAsync<Mesh>(MeshPath, false, loaded => Arrive(() => _source = loaded as Mesh), gcKey);
        else
            resources.GetResAsync<Template>(MeshPath, true, loaded => Arrive(() => _source = loaded as Template), gcKey);
        for (var index = 0; index < paths.Length; index++)
        {
            var place = index;
            resources.GetResAsync<Material>(paths[place], false, loaded => Arrive(() => _materials[place] = loaded as Material), gcKey);
        }
    }

    public void Unload()
    {
        if (state is LoadState.None or LoadState.UnLoaded or LoadState.UnLoading)
            return;
        if (_awaited > 0)
            state = LoadState.UnLoading;
        else
            Release();
    }

    private void Release()
    {
        // A resource that was missing isn't held here, but another mesh may hold it.
        var held = data!.matPath.Where((_, index) => _materials[index] is not null).ToList();
        if (_source is not null)
            held.Add(MeshPath);
        (_source, _materials) = (null, []);
        Counter?.RemoveLoadingItem(this);
        if (Partner.ManagerOrNone<ResManager>() is { } resources)
            held.ForEach(path => resources.UnloadRes(path, false, gcKey));
        if (Alive(Renderer))
        {
            Renderer.Materials.Clear();
            Renderer.Mesh = null;
        }
        state = LoadState.UnLoaded;
    }

    public void SetActive(bool isActive)
    {
        if (Alive(Renderer))
            Renderer.Enabled = isActive;
    }

    protected override void OnDestroyed()
    {
        if (CBus.Exists)
            Unload();
    }

    private Mesh? FindIn(SceneObject model) =>
        model.GetAllBelow<MeshRenderer>(includeInactive: true).FirstOrDefault(part => part.Mesh?.Name == data!.objName)?.Mesh;

    /// <summary>Whether a load has to start: one that was cancelled may still be running.</summary>
    private bool Begin(int lodIndex)
    {
        _lodIndex = lodIndex;
        var isUnderWay = _awaited > 0;
        if (!isUnderWay)
        {
            data ??= Owner.Get<KXMeshLoader>();
            id = Counter?.AddLoadingItem(this) ?? -1;
        }
        state = LoadState.Loading;
        return !isUnderWay;
    }

    private void Arrive(Action keep)
    {
        keep();
        if (--_awaited > 0)
            return;
        if (state == LoadState.UnLoading)
            Release();
        else
            OnResLoaded();
    }

    private void OnResLoaded()
    {
        // A missing resource has already been logged.
        if (_source is null)
            return;
        Renderer = Owner.GetOrAdd<MeshRenderer>();
        // A model without the mesh leaves the object empty, so that the rest of its level still appears.
        Renderer.Mesh = _source is Template model ? FindIn(model.Root) ?? Renderer.Mesh : (Mesh)_source;
        Renderer.Materials.Clear();
        Renderer.Materials.AddRange(_materials);
        (Renderer.CastsShadow, Renderer.ReceivesShadow) = (data!.castsShadow, data.reveiveShadow);
        state = LoadState.Loaded;
        if (data.Owner.Get<IKXMMeshLoaderBehavior>() is { isKXMLoaded: false } waiting)
            waiting.OnKXMLoaded();
        callback?.Invoke(_lodIndex);
    }
}
