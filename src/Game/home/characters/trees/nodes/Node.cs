namespace Simple.BehaviorTree;

/// <summary>A node of a behaviour, as one tree runs it.</summary>
public abstract partial class Node : IdType
{
    private NodeCA? _cfg;
    private BehaviorTree? _tree;
    private enNodeState _state;
    private bool _inStack;

    public NodeCA Cfg => _cfg!;

    public BehaviorTree Tree => _tree!;

    public int Idx { get; private set; } = -1;

    public int ParentIdx { get; private set; } = -1;

    /// <summary>The index among the parent's children.</summary>
    public int LocalIdx { get; private set; } = -1;

    public enNodeState State => _state;

    public bool IsInStack => _inStack;

    public virtual bool CanRuning => true;

    /// <summary>Resets the state that the node keeps between runs.</summary>
    protected virtual void OnResetState() { }

    protected virtual void OnInitNode() { }

    protected virtual void OnDestroyNode() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnPush() { }

    protected virtual enNodeState OnExecute(enExecute executeType) => enNodeState.success;

    /// <summary>Runs when the node has ended, whatever its result.</summary>
    protected virtual void OnPop() { }

    protected virtual void OnReUpdate() { }

    public void InitNode(NodeCA cfg, BehaviorTree tree, int idx, int parentIdx, int localIdx)
    {
        _cfg = cfg;
        _tree = tree;
        Idx = idx;
        ParentIdx = parentIdx;
        LocalIdx = localIdx;
        OnInitNode();
    }

    public void Enable(bool reset)
    {
        ClearState();
        if (reset || Cfg.resetTempValueIfEnable)
            ResetState();
        OnEnable();
    }

    public void Disable()
    {
        OnDisable();
        ClearState();
    }

    public virtual void Push()
    {
        _state = enNodeState.running;
        _inStack = true;
        OnPush();
    }

    public enNodeState Execute(enExecute executeType)
    {
        var result = OnExecute(executeType);
        if (executeType == enExecute.normal && result != enNodeState.running)
            _state = result;
        return result;
    }

    public void Pop()
    {
        _inStack = false;
        OnPop();
    }

    public void ClearState()
    {
        _state = enNodeState.inactive;
        _inStack = false;
    }

    public void ReUpdate()
    {
        ClearState();
        OnReUpdate();
    }

    public virtual void ResetState() => OnResetState();

    public override void OnClear()
    {
        ResetState();
        OnDestroyNode();
        _cfg = null;
        _tree = null;
        Idx = ParentIdx = LocalIdx = -1;
    }
}
