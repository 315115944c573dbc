namespace Simple.BehaviorTree;

/// <summary>A file of behaviours.</summary>
public class BehaviorTreeFileCfg
{
    public int nodeCounter = 1;
    public List<BehaviorTreeCfg> trees = [];
    public string[] names = [];

    private readonly Dictionary<string, BehaviorTreeCfg> _treesByName = [];

    public string File { get; set; } = "";

    public void Reset()
    {
        ResetNameIdx();
        foreach (var tree in trees)
            tree.Enter(this);
        names = [.. _treesByName.Keys.Order(StringComparer.Ordinal)];
    }

    public void ResetNameIdx()
    {
        _treesByName.Clear();
        foreach (var tree in trees)
            _treesByName[tree.name] = tree;
    }

    public BehaviorTreeCfg? GetTree(string name)
    {
        if (_treesByName.TryGetValue(name, out var tree))
            return tree;
        Engine.Log.Error($"{File}找不到对应的行为树:{name}");
        return null;
    }

    public void DoAll(Action<NodeCA> action)
    {
        foreach (var tree in trees)
            tree.DoAll(action);
    }
}
