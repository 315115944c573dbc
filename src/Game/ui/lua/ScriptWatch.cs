using Plume;

/// <summary>Runs the scripts of a folder, and takes up each change as soon as it is saved: for whoever writes a screen.</summary>
public class ScriptWatch : Component
{
    private const double SecondsBetweenLooks = 0.5;

    private LuaHotFix scripts = null!;
    private double nextLook;

    /// <summary>Lets the scripts of a folder count in place of the installed ones.</summary>
    public static void Begin(string folder)
    {
        var setting = GameSetting.Instance;
        setting.luaFileAddress = setting.luaPatchAddress = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + "/";
        var watch = new SceneObject("ScriptWatch");
        watch.KeepOverScenes();
        watch.Add<ScriptWatch>();
    }

    protected override void OnCreated() => scripts = Owner.Add<LuaHotFix>();

    protected override void OnFrame()
    {
        if (Clock.RealNow < nextLook || !GameSetting.Instance.isDownloadingFinish)
            return;
        nextLook = Clock.RealNow + SecondsBetweenLooks;
        var before = new Dictionary<string, DateTime>(scripts.luaTimeDic);
        while (Look() is { } broken)
            before.Remove(broken);
        var changed = before.Where(file => scripts.luaTimeDic[file.Key] != file.Value).Select(file => Path.GetFileName(Path.GetDirectoryName(file.Key))).ToHashSet();
        if (changed.Count > 0)
            foreach (var panel in World.FindAll<LuaBehaviour>(includeInactive: true))
                if (changed.Contains(panel._luaScript))
                    Try(panel.ShowAnew);
    }

    /// <summary>Takes up what has changed; a broken script ends that, is named, and waits until it is saved again.</summary>
    private string? Look()
    {
        if (Try(() => scripts.Director(GameSetting.Instance.luaFileAddress, scripts.luaTimeDic)))
            return null;
        var (path, _) = scripts.luaTimeDic.First(file => File.GetLastWriteTimeUtc(file.Key) != file.Value);
        scripts.luaTimeDic[path] = File.GetLastWriteTimeUtc(path);
        return path;
    }

    private static bool Try(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (ScriptException failure)
        {
            Log.Error(failure.Message);
            return false;
        }
    }
}
