namespace tarn.home;

/// <summary>A staged scene that has been loaded. It holds its template and the skeletons of its actors, whose bundles other scenes may use, too.</summary>
public class TimeLine : IResGCKey
{
    /// <summary>It counts as over a little before its end.</summary>
    private const double Rest = 0.1;

    public int Id;
    public SceneObject? go;
    public Action? callback;
    public TimelineDirector? playableDirector;

    /// <summary>Whether it ends by itself.</summary>
    public bool isTimer;
    public double duration;
    public bool isRunning;
    public string resPath = "";
    public List<string> lstActorResPath = [];
    public TimeLineLife? life;

    /// <summary>Callbacks by their time, in the order in which they were added.</summary>
    public OrderedDictionary<float, Action?>? timeCallback;
    public RenderSettingsData? PrevRenderSettingsData;

    public TimeLine(int id, SceneObject go, Action? callback)
    {
        (Id, this.go, this.callback) = (id, go, callback);
        playableDirector = go.GetBelow<TimelineDirector>(includeInactive: true);
        isTimer = playableDirector is not { IsLoop: true };
        duration = (playableDirector?.Duration ?? 0) - Rest;
        life = go.GetOrAdd<TimeLineLife>();
    }

    public void SetTimeCallback(float time, Action? callback) => (timeCallback ??= [])[time] = callback;

    public void SetTimelineSpeed(float speed)
    {
        if (Alive(playableDirector))
            playableDirector.Speed = speed;
    }

    /// <summary>Calls the first callback whose time has come; each is called once.</summary>
    public void UpdateTimeCallback()
    {
        for (var index = 0; index < timeCallback?.Count; index++)
        {
            var (time, action) = timeCallback.GetAt(index);
            if (time >= playableDirector?.Time)
                continue;
            timeCallback.RemoveAt(index);
            action?.Invoke();
            return;
        }
    }

    /// <summary>Calls all remaining callbacks, and last the one for the end.</summary>
    public void InvokeAllCallback(bool isRemove)
    {
        var (waiting, atEnd) = (timeCallback, callback);
        (timeCallback, callback) = (null, null);
        foreach (var action in waiting?.Values.ToArray() ?? [])
            action?.Invoke();
        atEnd?.Invoke();
    }

    public void SetDestroyCallBack(Action<string>? callback) => life?.SetOnDestroyCallback(callback, resPath);

    /// <summary>Destroys the scene, and releases its actors and its template.</summary>
    public void Destroy(ResManager resources)
    {
        isRunning = false;
        (timeCallback, callback, playableDirector) = (null, null, null);
        life?.SetOnDestroyCallback(null, "");
        foreach (var path in lstActorResPath)
            resources.UnloadRes(path, false, this);
        resources.UnloadRes(resPath, true, this);
        if (Alive(go))
            go.Destroy();
        go = null;
    }
}
