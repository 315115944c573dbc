namespace Plume;

/// <summary>Finds scripts that have changed on the disk and runs them anew.</summary>
public class LuaHotFix : BetterBehaviour
{
    public Dictionary<string, DateTime> luaTimeDic = [];

    /// <summary>Looks through a folder and all below it. The first look only learns the times; a script that fails is tried again at the next.</summary>
    /// <param name="list">When each file was last written, as far as it is known.</param>
    /// <exception cref="ScriptException">A changed script is broken.</exception>
    public void Director(string dir, Dictionary<string, DateTime> list)
    {
        foreach (var file in Directory.GetFiles(dir))
        {
            if (!Path.GetFileName(file).CustomEndsWith("lua"))
                continue;
            var path = Path.GetFullPath(file);
            var time = File.GetLastWriteTimeUtc(path);
            if (list.TryGetValue(path, out var known) && known != time)
                Reload(ModuleOf(path));
            list[path] = time;
        }
        foreach (var folder in Directory.GetDirectories(dir))
            Director(folder, list);
    }

    // It has nothing to set up.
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
