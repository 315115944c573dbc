namespace Simple.BehaviorTree;

/// <summary>The files of behaviours, and the values that all trees share.</summary>
public class BehaviorTreeMgrCfg
{
    private const string Place = "ai/behaviorTreeMgrCfg";

    private static readonly HashSet<string> PreLoads = [];
    private static BehaviorTreeMgrCfg? _instance;

    public ValueMgrCfg valueMgrCfg = new();
    public List<string> files = [];

    private readonly HashSet<string> _fileNames = [];
    private readonly Dictionary<string, BehaviorTreeFileCfg> _fileCache = [];

    public event Action? onReset;

    public static BehaviorTreeMgrCfg instance
    {
        get
        {
            if (_instance is null)
            {
                _instance = Util.LoadJsonFile<BehaviorTreeMgrCfg>(Place) ?? new BehaviorTreeMgrCfg();
                _instance.Reset();
            }
            return _instance;
        }
    }

    /// <summary>Preloads what a behaviour needs, once.</summary>
    public static void PreLoad(string behavior)
    {
        if (behavior is "" or "-1" || !PreLoads.Add(behavior))
            return;
        if (behavior.Split(':') is [{ Length: > 0 } file, { Length: > 0 } name, ..])
            instance.GetFile(file)?.GetTree(name)?.PreLoad();
        else
            Engine.Log.Error($"不能执行预加载，找不到行为:{behavior}");
    }

    public void Reset()
    {
        valueMgrCfg.Reset();
        _fileNames.Clear();
        _fileNames.UnionWith(files);
        onReset?.Invoke();
    }

    /// <summary>A file by its name; empty if it can't be read.</summary>
    public BehaviorTreeFileCfg? GetFile(string file)
    {
        if (file == "")
        {
            Engine.Log.Error("行为树文件创建失败，传进来的id为空");
            return null;
        }
        if (_fileCache.TryGetValue(file, out var known))
            return known;
        var read = Util.LoadJsonFile<BehaviorTreeFileCfg>("ai/" + file)
            ?? (_fileNames.Contains(file) ? new BehaviorTreeFileCfg() : AddFile(file)!);
        read.File = file;
        read.Reset();
        _fileCache.Add(file, read);
        return read;
    }

    public BehaviorTreeFileCfg? AddFile(string file)
    {
        if (file == "" || _fileNames.Contains(file))
        {
            Engine.Log.Error(file == "" ? "行为树文件名不能为空" : "行为树文件已经存在不能新建");
            return null;
        }
        files.Add(file);
        Reset();
        return new BehaviorTreeFileCfg { File = file };
    }

    public void RemoveFile(BehaviorTreeFileCfg fileCfg)
    {
        files.Remove(fileCfg.File);
        Util.RemoveJsonFile("ai/" + fileCfg.File);
        _fileCache.Remove(fileCfg.File);
        Reset();
    }

    public void RemoveFileCache(BehaviorTreeFileCfg fileCfg)
    {
        if (_fileCache.TryGetValue(fileCfg.File, out var known) && known == fileCfg)
            _fileCache.Remove(fileCfg.File);
    }

    public void SaveFile(BehaviorTreeFileCfg fileCfg)
    {
        Util.SaveJsonFile("ai/" + fileCfg.File, fileCfg);
        Util.SaveJsonFile(Place, this);
    }

    public ValueBase? AddValue(enValueType type, string name) => valueMgrCfg.Add(type, name);

    public void RemoveValue(string name) => valueMgrCfg.Remove(name);
}
