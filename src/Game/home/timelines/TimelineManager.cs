namespace tarn.home;

/// <summary>Plays short staged scenes, each with a sky and a fog of its own.</summary>
public partial class TimelineManager : ManagerBase
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    /// <summary>Every scene that is loaded, by its template.</summary>
    public OrderedDictionary<string, TimeLine> data = [];

    /// <summary>The last scene that has changed the sky and the fog, and still plays.</summary>
    private TimeLine? Changed => data.Values.LastOrDefault(static line => line.PrevRenderSettingsData is not null);

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.AddCantPauseLink(this, Update);
    }

    public override void Clear()
    {
        ClearRes();
        base.Clear();
    }

    /// <summary>Starts a scene, or restarts it.</summary>
    public void AddTimeLine(int id, string path, Vector3 pos, Action? callback)
    {
        _sourceSkin = null;
        if (GetTimeLineByPath(path) is { } old)
        {
            if (Alive(old.go))
                Restart(old, callback);
            else
            {
                old.Destroy(Resources);
                data.Remove(path);
            }
        }
        if (GetTimeLineByPath(path) is not { } line)
        {
            if (Resources.GetRes<Template>(path, null, false)?.Instantiate() is not { } made)
                return;
            data[path] = line = new TimeLine(id, made, callback) { resPath = path };
            Resources.GetRes<Template>(path, line);
        }
        line.isRunning = true;
        line.go!.LocalPosition = pos;
        line.playableDirector?.Play();
        line.SetDestroyCallBack(CompleteRemoveTimeLine);
        // A scene that plays already, this one or another, has changed them.
        line.PrevRenderSettingsData ??= Changed?.PrevRenderSettingsData ?? RenderSettingsUtil.GetCurrentRenderSettingsData();
        SetRenderSettings(line);
    }

    /// <summary>Stops a scene and keeps it for the next time.</summary>
    public void RemoveTimeLine(string path)
    {
        if (GetTimeLineByPath(path) is not { } line)
            return;
        RestoreRenderSettings(path);
        if (Alive(line.go))
            line.go.SetActive(false);
        line.SetTimelineSpeed(1);
        var wasRunning = line.isRunning;
        line.isTimer = line.isRunning = false;
        if (wasRunning)
            line.InvokeAllCallback(true);
    }

    public void CompleteRemoveTimeLine(string path)
    {
        if (GetTimeLineByPath(path) is not { } line)
            return;
        RestoreRenderSettings(path);
        data.Remove(path);
        if (line.isRunning)
            line.InvokeAllCallback(true);
        line.Destroy(Resources);
    }

    public void AddTimelineSpeed(string path, float speed) => GetTimeLineByPath(path)?.SetTimelineSpeed(speed);

    public void SetTimeLineTimeCallback(string timeLinePath, float time, Action? callback) => GetTimeLineByPath(timeLinePath)?.SetTimeCallback(time, callback);

    public TimeLine? GetTimeLineByPath(string path) => data.Get(path);

    public void SetRenderSettings(TimeLine timeline) => SetRenderSettings(timeline.Id);

    public void SetRenderSettings(int id)
    {
        if (GetRenderSettingsData(id) is { } settings)
            RenderSettingsUtil.SetRenderSettings(settings);
    }

    /// <summary>The sky and the fog from a scene's record, or null without a record.</summary>
    public RenderSettingsData? GetRenderSettingsData(int id) =>
        Partner.Manager<LuaManager>().GetCA?.Invoke(id, "TimeLineFactory") is not { } record ? null : new()
        {
            SkyboxMaterialResPath = record.Get<string>("skybox") ?? "",
            IsChangeFog = record.Get<bool>("isChangeFog"),
            FogEnable = record.Get<bool>("isOpenFog"),
            StrFogColor = record.Get<string>("fogColorStr") ?? "",
            StrFogMode = record.Get<string>("fogMode") ?? "",
            Density = record.Get<float>("density"),
        };

    /// <summary>Restores only what the scene has changed, or what another one that still plays has set.</summary>
    public void RestoreRenderSettings(string timelinePath)
    {
        if (GetTimeLineByPath(timelinePath) is not { PrevRenderSettingsData: { } before } line)
            return;
        line.PrevRenderSettingsData = null;
        if (GetRenderSettingsData(line.Id) is not { } own)
            return;
        if (own.SkyboxMaterialResPath != "")
            RenderSettingsUtil.SetSkybox(before.SkyboxMaterial);
        if (own.IsChangeFog)
            RenderSettingsUtil.SetFog(before);
        if (Changed is { } playing)
            SetRenderSettings(playing);
    }

    public void ClearRes()
    {
        foreach (var line in data.Values.ToArray())
            line.Destroy(Resources);
        data.Clear();
        foreach (var path in _wardrobes.Keys)
            Resources.UnloadRes(path, false, this);
        _wardrobes.Clear();
        _sourceSkin = null;
    }

    private static void Restart(TimeLine line, Action? callback)
    {
        line.go!.SetActive(true);
        line.playableDirector?.Stop();
        line.isTimer = line.playableDirector is not { IsLoop: true };
        line.callback = callback;
    }

    private void Update()
    {
        for (var index = 0; index < data.Count; index++)
        {
            var (path, line) = data.GetAt(index);
            if (!line.isRunning || !line.isTimer)
                continue;
            line.UpdateTimeCallback();
            if (line.isRunning && (line.playableDirector is not { IsStarted: true } director || director.Time > line.duration))
                RemoveTimeLine(path);
        }
    }
}
