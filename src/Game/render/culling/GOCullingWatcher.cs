namespace Common.Display;

/// <summary>Deactivates objects that are beyond the player's view distance from a camera, a part of them every second step.</summary>
public class GOCullingWatcher
{
    public static float s_defaultEnableDistance = 1000;
    public static int s_iterationSpeed = 300;

    public string name;
    public SceneObject? cameraGo;
    public Camera? camera;

    /// <summary>For objects that have neither a distance of their own nor a mesh.</summary>
    public float defaultEnableDistance = s_defaultEnableDistance;

    /// <summary>The number of objects that a cycle checks, once all have been checked.</summary>
    public int iterationSpeed = s_iterationSpeed;

    /// <summary>The number of objects that a cycle checks until then.</summary>
    public int startIterationSpeed = s_iterationSpeed;

    public List<DisplayManagerWatchee> watchees = [];
    public bool fullCollected;
    public int itPtr = -1;
    public int updatePeriodTimer = 2;
    public int updatePeriodMaxTimer = 2;

    public GOCullingWatcher(string name, Camera camera)
    {
        this.name = name;
        this.camera = camera;
        cameraGo = camera.Owner;
    }

    private static float ViewDistance => GameSetting.Instance.currentVisualFarNum;

    public void FixedUpdate()
    {
        if (!Alive(cameraGo) || --updatePeriodTimer > 0)
            return;
        updatePeriodTimer = updatePeriodMaxTimer;
        var (place, far) = (cameraGo.Position, ViewDistance);
        var speed = fullCollected ? iterationSpeed : startIterationSpeed;
        if (speed >= watchees.Count)
        {
            foreach (var watchee in watchees)
                UpdateWatchee(watchee, place.x, place.z, far);
            return;
        }
        for (; speed > 0; speed--)
        {
            if (++itPtr >= watchees.Count)
            {
                itPtr = 0;
                fullCollected = true;
            }
            UpdateWatchee(watchees[itPtr], place.x, place.z, far);
        }
    }

    /// <param name="distanceOffset">Below 0, the object's own size counts.</param>
    public void AddGO(SceneObject go, float distanceOffset, bool checkDuplicateFirst = false, bool updateNow = false)
    {
        if (distanceOffset < 0)
            distanceOffset = go.Get<MeshRenderer>() is { Bounds.Extents: var extents } ? MathF.Sqrt(extents.x * extents.x + extents.z * extents.z) : defaultEnableDistance;
        if (checkDuplicateFirst && watchees.Exists(watchee => watchee.go == go))
            throw new InvalidOperationException($"GOActiveWatcher::重复添加监听对象{go.Name}，这通常是调用代码逻辑错误导致，勿对此行容错");
        var added = new DisplayManagerWatchee(go, distanceOffset);
        watchees.Add(added);
        if (updateNow && Alive(cameraGo))
            UpdateWatchee(added, cameraGo.Position.x, cameraGo.Position.z, ViewDistance);
    }

    /// <summary>Adds the topmost objects in each branch that the filter accepts.</summary>
    public void AddGORecursive(SceneObject root, Func<SceneObject, bool> filter, float distanceOffset, bool recursive = true, bool checkDuplicateFirst = false, bool updateNow = false)
    {
        if (filter(root))
            AddGO(root, distanceOffset, checkDuplicateFirst, updateNow);
        else if (recursive)
            foreach (var child in root.Children.ToArray())
                AddGORecursive(child, filter, distanceOffset, recursive, checkDuplicateFirst, updateNow);
    }

    public void RemoveGO(SceneObject go)
    {
        if (watchees.FindIndex(watchee => watchee.go == go) is >= 0 and var index)
            watchees.RemoveAt(index);
    }

    public void Clear() => watchees.Clear();

    public void Destory()
    {
        foreach (var (go, _) in watchees)
            if (Alive(go))
                foreach (var mesh in go.GetAllBelow<KXMSimpleMesh>(includeInactive: true))
                    mesh.Unload();
        Clear();
        cameraGo = null;
        camera = null;
    }

    public void UpdateWatchee(DisplayManagerWatchee watchee, float cameraX, float cameraZ, float viewDistance)
    {
        if (!Alive(watchee.go))
            return;
        var difference = Difference(watchee, cameraX, cameraZ, viewDistance);
        if (watchee.go.ActiveSelf && difference > 0)
            watchee.go.SetActive(false);
        else if (!watchee.go.ActiveSelf && difference < 0)
            ActivateGOShell(watchee.go);
    }

    /// <summary>Checks every object at once, and returns how many are active.</summary>
    public int Debug_FullUpdate(bool printLog)
    {
        if (!Alive(cameraGo))
            return 0;
        foreach (var watchee in watchees)
        {
            UpdateWatchee(watchee, cameraGo.Position.x, cameraGo.Position.z, ViewDistance);
            // What was active from the start hasn't loaded its meshes yet.
            if (Alive(watchee.go) && watchee.go.ActiveSelf)
                ActivateGOShell(watchee.go);
        }
        var active = watchees.Count(watchee => Alive(watchee.go) && watchee.go.ActiveSelf);
        if (printLog)
            Log.Info($"激活{active}，非激活{watchees.Count - active}，总计{watchees.Count}");
        return active;
    }

    /// <summary>Activates an object and loads its meshes.</summary>
    public void ActivateGOShell(SceneObject go)
    {
        go.SetActive(true);
        if (go.Get<KXMLoaderGroup>() is { isActived: false } own)
            Load(own);
        ActivateChildGOShell(go);
        foreach (var mesh in go.GetAllBelow<KXMSimpleMesh>())
            if (!mesh.isInited)
            {
                mesh.gcKey = name;
                mesh.Execute(0);
            }
    }

    /// <summary>Loads the groups below an object; true if a direct child had one.</summary>
    public bool ActivateChildGOShell(SceneObject go)
    {
        var groups = go.GetAllBelow<KXMLoaderGroup>(includeInactive: true).FindAll(group => !group.isActived && group.Owner != go);
        groups.ForEach(Load);
        return groups.Exists(group => group.Owner.Parent == go);
    }

    private void Load(KXMLoaderGroup group)
    {
        group.gcKey = name;
        group.Execute(false);
    }

    /// <summary>How far an object is beyond its limit, as a difference of squared distances on the ground.</summary>
    private static float Difference(DisplayManagerWatchee watchee, float cameraX, float cameraZ, float viewDistance)
    {
        var (place, limit) = (watchee.go.Position, watchee.enableDis + viewDistance);
        var (x, z) = (place.x - cameraX, place.z - cameraZ);
        return x * x + z * z - limit * limit;
    }
}
