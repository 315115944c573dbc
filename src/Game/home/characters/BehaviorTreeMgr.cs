namespace Simple.BehaviorTree;

/// <summary>Knows every tree that holds a behaviour, and keeps the values they all share.</summary>
public class BehaviorTreeMgr : SingletonComponent<BehaviorTreeMgr>
{
    private readonly List<BehaviorTree> m_trees = [];
    private readonly ValueMgr m_valueMgr = new();
    private bool m_lock;

    public ValueMgr ValueMgr => m_valueMgr;

    public IReadOnlyList<BehaviorTree> Trees => m_trees;

    public void AddTree(BehaviorTree t)
    {
        if (IsFree(nameof(AddTree)))
            m_trees.Add(t);
    }

    public void RemoveTree(BehaviorTree t)
    {
        if (IsFree(nameof(RemoveTree)))
            m_trees.Remove(t);
    }

    public void StopAll()
    {
        if (!IsFree(nameof(StopAll)))
            return;
        for (var place = m_trees.Count - 1; place >= 0; place--)
            if (place < m_trees.Count && Alive(m_trees[place]))
                m_trees[place].Stop();
    }

    public void PlayAll()
    {
        foreach (var tree in m_trees.Where(tree => tree is { IsTreeAcitve: true, IsPlaying: false }).ToArray())
            tree.RePlay(false);
    }

    public void PauseAll()
    {
        if (!IsFree(nameof(PauseAll)))
            return;
        foreach (var tree in m_trees.Where(tree => tree is { IsTreeAcitve: true, IsPlaying: true }).ToArray())
            tree.Pause();
    }

    public void ReCreate(BehaviorTreeFileCfg fileCfg)
    {
        foreach (var tree in m_trees.Where(tree => tree.Cfg?.File == fileCfg).Reverse().ToArray())
            tree.ReCreate();
    }

    public void Lock()
    {
        if (m_lock)
            Engine.Log.Error("重复锁定");
        m_lock = true;
    }

    public void Unlock()
    {
        if (!m_lock)
            Engine.Log.Error("重复解锁");
        m_lock = false;
    }

    /// <summary>The next tree that plays a behaviour, round and round.</summary>
    public BehaviorTree? FindNextTree(BehaviorTreeFileCfg cfg, string behavior, BehaviorTree? tree)
    {
        var start = tree is null ? -1 : m_trees.IndexOf(tree);
        if (start < 0)
            start = m_trees.Count;
        return m_trees.Skip(start + 1).Concat(m_trees.Take(start))
            .FirstOrDefault(one => one.Cfg is { } played && played.File == cfg && (behavior == "" || played.name == behavior));
    }

    public void Clear()
    {
        StopAll();
        m_trees.Clear();
        m_valueMgr.Clear();
    }

    public ShareValueBase<T>? GetValue<T>(string name) => m_valueMgr.GetValue<T>(name);

    public T? GetValue<T>(string name, T def) => GetValue<T>(name) is { } shared ? shared.ShareVal : def;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_valueMgr.SetCfg(BehaviorTreeMgrCfg.instance.valueMgrCfg);
    }

    private bool IsFree(string wish)
    {
        if (m_lock)
            Engine.Log.Error($"逻辑出错，锁定中不能{wish}");
        return !m_lock;
    }
}
