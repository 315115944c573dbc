namespace Simple.BehaviorTree;

/// <summary>The record of a node, shared by all trees that play the behaviour.</summary>
[JsonCanInherit]
public class NodeCA
{
    /// <summary>The editor's grid.</summary>
    public const float cell = 10;

    public int id;
    public bool ingore;
    public bool showNote;
    public bool resetTempValueIfEnable = true;
    public string note = "";
    public Vector2 localPos;

    private NodeType? _nodeType;

    public BehaviorTreeCfg? Tree { get; set; }

    public NodeCA? Parent { get; set; }

    public NodeType? NodeType => _nodeType ??= BehaviorTreeFactory.Find(GetType());

    public string? Name => NodeType?.name;

    public int Depth => Parent is null ? 0 : Parent.Depth + 1;

    /// <summary>Whether the node or one above it is to be skipped.</summary>
    public bool Ingore => ingore || Parent is { Ingore: true };

    public Vector2 Pos
    {
        get => Parent is null ? localPos : Parent.Pos + localPos;
        set => localPos = Parent is null ? value : value - Parent.Pos;
    }

    public virtual void OnPreLoad() { }

    public virtual void OnReset() { }

    public virtual void DoAll(Action<NodeCA> action) => action(this);

    public virtual void Clear()
    {
        Tree = null;
        Parent = null;
    }

    public void Log(string format, params object?[] args) =>
        Engine.Log.Info($"{Tree?.BehaviorName} {Name}节点 id:{id}:" + string.Format(format, args));

    public void LogError(string format, params object?[] args) =>
        Engine.Log.Error($"{Tree?.BehaviorName} {Name}节点 id:{id} 出错:" + string.Format(format, args));
}
