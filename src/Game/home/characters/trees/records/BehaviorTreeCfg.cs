namespace Simple.BehaviorTree;

/// <summary>One behaviour of a file.</summary>
public class BehaviorTreeCfg
{
    public string name = "";
    public bool expand;
    public NodeCA? root;
    public ValueMgrCfg valueMgrCfg = new();

    private BehaviorTreeFileCfg? _fileCfg;

    public BehaviorTreeFileCfg? File => _fileCfg;

    /// <summary>The name by which <see cref="BehaviorTree"/> plays it.</summary>
    public string BehaviorName => $"{_fileCfg?.File}:{name}";

    public void Enter(BehaviorTreeFileCfg file)
    {
        _fileCfg = file;
        Reset();
    }

    public void Reset()
    {
        valueMgrCfg.Reset();
        if (root is not null)
            Link(root, null);
    }

    public bool IsSame(string file, string name) => _fileCfg?.File == file && this.name == name;

    public void DoAll(Action<NodeCA> action) => root?.DoAll(action);

    public void PreLoad() => DoAll(record => record.OnPreLoad());

    private void Link(NodeCA record, NodeCA? parent)
    {
        record.Tree = this;
        record.Parent = parent;
        record.OnReset();
        if (record is not ParentNodeCA above)
            return;
        for (var place = above.children.Count - 1; place >= 0; place--)
            Link(above.children[place], above);
    }
}
