namespace Simple.BehaviorTree;

/// <summary>Registers all behaviour trees, and holds the values that they share.</summary>
public class BehaviorTreeMgr : SingletonComponent<BehaviorTreeMgr>
{
    private readonly List<BehaviorTree> _trees = [];
    private readonly ValueMgr _valueMgr = new();
    private bool _lock;

    public ValueMgr ValueMgr => _valueMgr;

    public IReadOnlyList<BehaviorTree> Trees => _trees;

    public void AddTree(BehaviorTree tree)
    {
        if (IsFree(nameof(AddTree)))
            _trees.Add(tree);
    }

    public void RemoveTree(BehaviorTree tree)
    {
        if (IsFree(nameof(RemoveTree)))
            _trees.Remove(tree);
    }

    public void StopAll()
    {
        if (!IsFree(nameof(StopAll)))
            return;
        for (var place = _trees.Count - 1; place >= 0; place--)
            if (place < _trees.Count && Alive(_trees[place]))
                _trees[place].Stop();
    }

    public void PlayAll()
    {
        foreach (var tree in _trees.Where(tree => tree is { IsTreeAcitve: true, IsPlaying: false }).ToArray())
            tree.RePlay(false);
    }

    public void PauseAll()
    {
        if (!IsFree(nameof(PauseAll)))
            return;
        foreach (var tree in _trees.Where(tree => tree is { IsTreeAcitve: true, IsPlaying: true }).ToArray())
            tree.Pause();
    }

    public void ReCreate(BehaviorTreeFileCfg fileCfg)
    {
        foreach (var tree in _trees.Where(tree => tree.Cfg?.File == fileCfg).Reverse().ToArray())
            tree.ReCreate();
    }

    public void Lock()
    {
        if (_lock)
            Engine.Log.Error("重复锁定");
        _lock = true;
    }

    public void Unlock()
    {
        if (!_lock)
            Engine.Log.Error("重复解锁");
        _lock = false;
    }

    /// <summary>The next tree that plays a behaviour; wraps around at the end.</summary>
    public BehaviorTree? FindNextTree(BehaviorTreeFileCfg cfg, string behavior, BehaviorTree? tree)
    {
        var start = tree is null ? -1 : _trees.IndexOf(tree);
        if (start < 0)
            start = _trees.Count;
        return _trees.Skip(start + 1).Concat(_trees.Take(start))
            .FirstOrDefault(candidate => candidate.Cfg is { } played && played.File == cfg && (behavior == "" || played.name == behavior));
    }

    public void Clear()
    {
        StopAll();
        _trees.Clear();
        _valueMgr.Clear();
    }

    public ShareValueBase<T>? GetValue<T>(string name) => _valueMgr.GetValue<T>(name);

    public T? GetValue<T>(string name, T fallback) => GetValue<T>(name) is { } shared ? shared.ShareVal : fallback;

    protected override void OnCreated()
    {
        base.OnCreated();
        _valueMgr.SetCfg(BehaviorTreeMgrCfg.instance.valueMgrCfg);
    }

    private bool IsFree(string wish)
    {
        if (_lock)
            Engine.Log.Error($"逻辑出错，锁定中不能{wish}");
        return !_lock;
    }
}
