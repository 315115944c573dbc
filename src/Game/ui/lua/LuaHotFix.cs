namespace Plume;

/// <summary>Reloads scripts that have changed on disk.</summary>
public class LuaHotFix : BetterBehaviour
{
    public Dictionary<string, DateTime> luaTimeDic = [];

    /// <summary>Checks a folder recursively. The first check only stores the write times; a script that fails is tried again at the next.</summary>
    /// <param name="times">The last known write time of each file.</param>
    /// <exception cref="ScriptException">A changed script fails.</exception>
    public void Director(string directory, Dictionary<string, DateTime> times)
    {
        foreach (var file in Directory.GetFiles(directory))
        {
            if (!Path.GetFileName(file).CustomEndsWith("lua"))
                continue;
            var path = Path.GetFullPath(file);
            var time = File.GetLastWriteTimeUtc(path);
            if (times.TryGetValue(path, out var known) && known != time)
                Reload(ModuleOf(path));
            times[path] = time;
        }
        foreach (var folder in Directory.GetDirectories(directory))
            Director(folder, times);
    }

    // Skips the initialisation of panels and widgets.
    protected override void OnCreated() { }

    private static void Reload(string module)
    {
        Log.Error(module + "脚本热更新");
        var lua = CBus.Instance.luaEnv!;
        lua.Get<ScriptTable>("package.preload")!.Remove(module);
        LuaModules.Forget(lua, module);
        LuaModules.Require(lua, module, "chunk");
    }

    private static string ModuleOf(string path)
    {
        var root = Path.GetFullPath(GameSetting.Instance.luaFileAddress);
        var name = path.StartsWith(root, StringComparison.Ordinal) ? path[root.Length..] : path;
        return name.Replace('\\', '/').TrimStart('/').Replace(".lua", "");
    }
}
