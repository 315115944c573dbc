namespace LODGroupIJob.JobSystem;

/// <summary>
/// Chooses the level of detail of each object on the world map before the map's camera draws: at most ten times a second, and only when the camera
/// has moved or an object was added or removed.
/// </summary>
public class LODGroupManager
{
    private static LODGroupManager? _instance;

    private readonly HashSet<LODGroupBase> _groups = [];
    private readonly List<LODGroupBase> _measuredGroups = [];
    private readonly Dictionary<Camera, Look> _cullData = [];
    private LodMeasure[] _measures = [];
    private JobResult[] _results = [];
    private Camera? _mainCamera;
    private bool _isApplying;

    /// <summary>Seconds between two passes.</summary>
    public float cullInterval = 0.1f;

    /// <summary>The next pass runs even if the camera hasn't moved, unless it comes too early.</summary>
    public bool ForceDirty;

    private sealed class Look
    {
        public double Time = -1;
        public (Vector3 Position, float View, float lodBias) Seen;
    }

    public static LODGroupManager Instance => _instance ??= new();

    /// <summary>The next pass measures all objects anew.</summary>
    public bool Dirty { get; set; } = true;

    /// <summary>The camera from which distances are measured.</summary>
    public Camera? MainCamera
    {
        get
        {
            if ((CBus.Exists ? Partner.ManagerOrNone<TrainCameraManager>() : null) is TrainCameraManager cameras)
                _mainCamera = cameras.GetCamera(enCameraType.World)?.Get<Camera>();
            else if (World.Find("BigMap/FreeCamera/Main_Camera")?.Get<Camera>() is { } free)
                _mainCamera = free;
            return _mainCamera;
        }
    }

    /// <summary>Above 1, finer levels are kept at greater distances.</summary>
    public static float lodBias = 1;

    public void SetLODGroup(LODGroupBase group)
    {
        // One that comes back may have been left out of the last measuring.
        if (_groups.Add(group))
            ForceDirty = Dirty = true;
    }

    public bool RemoveLODGroup(LODGroupBase group)
    {
        if (!_groups.Remove(group))
            return false;
        ForceDirty = true;
        return true;
    }

    public void HandleCameraBeforeCull(Camera camera)
    {
        if (_isApplying || _groups.Count == 0 || camera != MainCamera)
            return;
        var isForced = ForceDirty;
        ForceDirty = false;
        var look = _cullData.GetNewIfNo(camera);
        var (isFirst, now) = (look.Time < 0, Clock.RealNow);
        if (!isFirst && now < look.Time + cullInterval)
            return;
        var seen = (camera.Owner.Position, camera.FieldOfView, lodBias);
        // An object that was added between two passes isn't measured yet.
        var hasChanged = isFirst || isForced || Dirty || seen != look.Seen;
        (look.Time, look.Seen) = (now, seen);
        if (hasChanged)
            Choose(camera);
    }

    /// <summary>Removes everything; the next use creates a new instance.</summary>
    public void Clean()
    {
        foreach (var group in _groups.ToArray())
            RemoveLODGroup(group);
        Camera.BeforeDraw -= HandleCameraBeforeCull;
        _instance = null;
    }

    private void Choose(Camera camera)
    {
        if (Dirty)
            Measure();
        var place = camera.Owner.Position;
        var scale = LodMeasure.Scale(camera.IsOrthographic, camera.OrthographicSize, camera.FieldOfView, lodBias);
        // Parallel work would make the frame wait until the thread pool has begun all pictures that are queued there.
        for (var i = 0; i < _measures.Length; i++)
            _results[i] = _measures[i].Look(place, scale, _results[i].lodLevel);
        _isApplying = true;
        try
        {
            for (var i = 0; i < _results.Length; i++)
                if (Alive(_measuredGroups[i]))
                    _measuredGroups[i].UpdataState(_results[i], enCameraType.World);
        }
        finally
        {
            _isApplying = false;
        }
    }

    private void Measure()
    {
        Dirty = false;
        _measuredGroups.Clear();
        _measuredGroups.AddRange(_groups);
        _measures = [.. _measuredGroups.Select(group => new LodMeasure(
            new(group.pos + group.Bounds.center, group.Bounds.size), [.. (group.GetLODs() ?? []).Take(LodMeasure.Most).Select(lod => lod.screenRelativeTransitionHeight)]))];
        _results = new JobResult[_measures.Length];
    }
}
