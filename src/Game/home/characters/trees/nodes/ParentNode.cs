namespace Simple.BehaviorTree;

/// <summary>A node that runs its children before it returns its own result.</summary>
public abstract class ParentNode : Node
{
    protected int m_childCounter = -1;

    private readonly List<int> _childrenIdx = [];

    public List<int> ChildrenIdx => _childrenIdx;

    public override bool CanRuning => false;

    public override void Push()
    {
        base.Push();
        m_childCounter = -1;
    }

    public override void OnClear()
    {
        base.OnClear();
        _childrenIdx.Clear();
    }

    /// <summary>The next child to run, or -1 if no other one should run.</summary>
    public int GetNextChildIdx()
    {
        m_childCounter++;
        return OnGetNextChildIdx(m_childCounter);
    }

    public virtual void OnChildPop(int childIdx, enNodeState childState) { }

    protected override void OnInitNode() => _childrenIdx.Clear();

    protected virtual int OnGetNextChildIdx(int counter) => m_childCounter < _childrenIdx.Count ? _childrenIdx[m_childCounter] : -1;

    /// <summary>Whether a child has really finished; any other state is logged, and the caller has to ignore it.</summary>
    protected bool IsFinished(int childIdx, enNodeState childState)
    {
        if (childState is enNodeState.success or enNodeState.failure)
            return true;
        LogError("{0} OnChildPop只能接收成功或者失败:{1},子节点:{2}", GetType().Name, childState, childIdx);
        return false;
    }
}

/// <summary>The record of a node with children, in the order in which they run.</summary>
public class ParentNodeCA : NodeCA
{
    public List<NodeCA> children = [];
    [Obsolete] public bool expandChild = true;

    public virtual int MaxChildren => int.MaxValue;

    public bool CanAddChild() => MaxChildren > children.Count;

    public override void DoAll(Action<NodeCA> action)
    {
        base.DoAll(action);
        foreach (var child in children)
            child.DoAll(action);
    }

    public override void Clear()
    {
        base.Clear();
        children.Clear();
    }
}
