using LODGroupIJob;
using Bounds = LODGroupIJob.Bounds;

/// <summary>The levels of detail of an object, whose meshes are streamed by distance. The game doesn't use this.</summary>
public class KXMLoaderGroup : Component
{
    private readonly Dictionary<int, List<KXMSimpleMesh>> _meshesByLevel = [];
    private int[] _waiting = [];
    private LoadState[] _states = [];

    public LODGroup? lodGroup;
    public List<KXMeshLodData> data = [];

    /// <summary>The object's bounding cube.</summary>
    public Bounds bounds = new(Vector3.Zero, 1);

    public string gcKey = "";
    public bool isActived { get; private set; }

    /// <summary>Called when a level's meshes have loaded.</summary>
    public Action? callback;

    public bool artState;

    /// <summary>Makes the object, or everything below it as well, choose its level of detail by distance.</summary>
    public void Execute(bool isRecursive)
    {
        isActived = true;
        lodGroup = Owner.GetOrAdd<LODGroup>();
        // Releases the level that an earlier call has loaded.
        lodGroup.UpdataState(new(0, 0, -1), default);
        _states = new LoadState[data.Count];
        _waiting = new int[data.Count];
        lodGroup.Bounds = bounds;
        lodGroup.SetLODs([.. data.Select((level, index) => new LOD(level.screenRelativeTransitionHeight) { index = index, Streaming = true })]);
        if (!isRecursive)
            return;
        foreach (var group in Owner.GetAllBelow<KXMLoaderGroup>())
            if (group != this)
                group.Execute(false);
    }

    public void LoadLod(int lodIndex, bool isRecursive)
    {
        if (_states[lodIndex] is LoadState.Loading or LoadState.Loaded)
            return;
        var meshes = _meshesByLevel.GetNewIfNo(lodIndex);
        var loaders = data[lodIndex].loaders.Where(Alive).ToArray();
        (_states[lodIndex], _waiting[lodIndex]) = (LoadState.Loading, loaders.Length);
        foreach (var loader in loaders)
        {
            var mesh = loader!.Owner.GetOrAdd<KXMSimpleMesh>();
            (mesh.data, mesh.callback, mesh.gcKey, mesh.isInited) = (loader, OnResLoaded, gcKey, true);
            if (!meshes.Contains(mesh))
                meshes.Add(mesh);
            mesh.Execute(lodIndex);
        }
    }

    public void LoadMaxLod() => LoadLod(data.Count - 1, false);

    public void OnResLoaded(int lodIndex)
    {
        if (_states[lodIndex] != LoadState.Loading || --_waiting[lodIndex] > 0)
            return;
        lodGroup!.GetLODs()[lodIndex].Renderers = [.. _meshesByLevel[lodIndex].Select(mesh => mesh.Renderer)];
        _states[lodIndex] = LoadState.Loaded;
        callback?.Invoke();
    }

    public void Unload(int lodIndex)
    {
        if (!isActived)
            return;
        foreach (var mesh in _meshesByLevel.GetValueOrDefault(lodIndex) ?? [])
            mesh.Unload();
        _states[lodIndex] = LoadState.UnLoaded;
    }

    public void UnloadAll()
    {
        for (var index = 0; index < _states.Length; index++)
            Unload(index);
    }
}
