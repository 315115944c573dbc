namespace Simple.BehaviorTree;

/// <summary>One step of a behaviour, at work in one tree.</summary>
public abstract partial class Node : IdType
{
    private NodeCA? m_cfg;
    private BehaviorTree? m_tree;
    private int m_idx = -1;
    private int m_parentIdx = -1;
    private int m_localIdx = -1;
    private enNodeState m_state;
    private bool m_inStack;

    public NodeCA Cfg => m_cfg!;

    public BehaviorTree Tree => m_tree!;

    public int Idx => m_idx;

    public int ParentIdx => m_parentIdx;

    /// <summary>The place among the parent's children.</summary>
    public int LocalIdx => m_localIdx;

    public enNodeState State => m_state;

    public bool IsInStack => m_inStack;

    public virtual bool CanRuning => true;

    /// <summary>Forgets what the node keeps from run to run.</summary>
    protected virtual void OnResetState() { }

    protected virtual void OnInitNode() { }

    protected virtual void OnDestroyNode() { }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnPush() { }

    protected virtual enNodeState OnExecute(enExecute executeType) => enNodeState.success;

    /// <summary>The run has ended, in whatever way.</summary>
    protected virtual void OnPop() { }

    protected virtual void OnReUpdate() { }

    public void InitNode(NodeCA cfg, BehaviorTree tree, int idx, int parentIdx, int localIdx)
    {
        m_cfg = cfg;
        m_tree = tree;
        m_idx = idx;
        m_parentIdx = parentIdx;
        m_localIdx = localIdx;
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
        m_state = enNodeState.running;
        m_inStack = true;
        OnPush();
    }

    public enNodeState Execute(enExecute executeType)
    {
        var result = OnExecute(executeType);
        if (executeType == enExecute.normal && result != enNodeState.running)
            m_state = result;
        return result;
    }

    public void Pop()
    {
        m_inStack = false;
        OnPop();
    }

    public void ClearState()
    {
        m_state = enNodeState.inactive;
        m_inStack = false;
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
        m_cfg = null;
        m_tree = null;
        m_idx = m_parentIdx = m_localIdx = -1;
    }
}
