using Plume;

/// <summary>Runs the scripts of a folder and reloads each one when it is saved, for developers of screens.</summary>
public class ScriptWatch : Component
{
    private const double SecondsBetweenLooks = 0.5;

    private LuaHotFix _scripts = null!;
    private double _nextLook;

    /// <summary>Uses the scripts of a folder instead of the installed ones, and watches them for changes.</summary>
    public static void Begin(string folder)
    {
        var setting = GameSetting.Instance;
        setting.luaFileAddress = setting.luaPatchAddress = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + "/";
        var watch = new SceneObject("ScriptWatch");
        watch.KeepOverScenes();
        watch.Add<ScriptWatch>();
    }

    protected override void OnCreated() => _scripts = Owner.Add<LuaHotFix>();

    protected override void OnFrame()
    {
        if (Clock.RealNow < _nextLook || !GameSetting.Instance.isDownloadingFinish)
            return;
        _nextLook = Clock.RealNow + SecondsBetweenLooks;
        var times = new Dictionary<string, DateTime>(_scripts.luaTimeDic);
        try
        {
            TakeUp(new(times));
        }
        catch (Exception failure) when (IsHeld(failure))
        {
            // Editors and virus scanners hold a saved file for a moment; the next look repeats everything.
            Log.Warning(failure.Message);
            _scripts.luaTimeDic = times;
        }
    }

    private void TakeUp(Dictionary<string, DateTime> before)
    {
        while (Look() is { } broken)
            before.Remove(broken);
        var changed = before.Where(file => _scripts.luaTimeDic[file.Key] != file.Value).Select(file => Path.GetFileName(Path.GetDirectoryName(file.Key))).ToHashSet();
        if (changed.Count > 0)
            foreach (var panel in World.FindAll<LuaBehaviour>(includeInactive: true))
                if (changed.Contains(panel._luaScript))
                    Try(panel.ShowAnew);
    }

    /// <summary>Reloads what has changed. If a script fails, returns its path; it is tried again only after it is saved again.</summary>
    private string? Look()
    {
        if (Try(() => _scripts.Director(GameSetting.Instance.luaFileAddress, _scripts.luaTimeDic)))
            return null;
        var (path, _) = _scripts.luaTimeDic.First(file => File.GetLastWriteTimeUtc(file.Key) != file.Value);
        _scripts.luaTimeDic[path] = File.GetLastWriteTimeUtc(path);
        return path;
    }

    private static bool Try(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (ScriptException failure) when (!IsHeld(failure))
        {
            Log.Error(failure.Message);
            return false;
        }
    }

    private static bool IsHeld(Exception failure) => failure is IOException or ScriptException { InnerException: IOException };
}
